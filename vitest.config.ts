import { defineConfig } from 'vitest/config';

// Time enough for a busy machine; a test that hangs still ends.
export default defineConfig({ test: { testTimeout: 30_000, hookTimeout: 30_000 } });

/*
 * Starts the server on the local interface only, at `PORT` or else 8100, and prints how to sign
 * in.
 */
import { samplePassword } from './sample-accounts';
import { createServer } from './server';

const port = Number(process.env['PORT'] ?? 8100);

createServer(process.env['APP'])
  .on('error', (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken; set PORT to another one.`
        : error.message,
    );
    // Sets the code without forcing an exit, so pending output can still be written.
    process.exitCode = 1;
  })
  .listen(port, '127.0.0.1', () => {
    console.log(
      `Open http://localhost:${port} and sign in as reader@example.com with ${samplePassword}`,
    );
  });

import type { Route } from '../http';
import { search } from './search';
import { prepareTexts } from './search-text';

// The server answers at once; the first search need not wait for this either.
setTimeout(prepareTexts).unref();

export const libraryRoutes: readonly Route[] = [
  { method: 'GET', path: 'api/search', answer: ({ query, account }) => ({ json: search(query, account) }) },
];

export function resetLibrary(): void {}

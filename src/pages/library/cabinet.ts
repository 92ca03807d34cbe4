import { inject } from '@angular/core';
import type { ValidatorFn } from '@angular/forms';
import { Answer } from '../../providers/answer';
import { Draft } from '../../providers/draft';
import { MainServer, mapped, type Pair } from '../../providers/main-server';

/** A titled folder of cases: of the bookmarks, or an entry of the law register. */
export interface Folder {
  readonly id: string;
  readonly title: string;
  /** What an "offline" entry of the register is called. */
  readonly topic1?: string;
  readonly dataType: string;
  /** Whether it holds the cases that were asked about. */
  readonly casestatus?: boolean;
}

/** An "offline" entry may come without a title. */
type SentFolder = Omit<Folder, 'title'> & { readonly title?: string | null };

/** Where the server keeps folders of one kind and the cases in them. */
export interface Cabinet {
  readonly folders: string;
  readonly cases: string;
  /** The key of the folders in a reply. */
  readonly key: string;
}

export const BOOKMARKS: Cabinet = {
  folders: 'api/bookmark/category',
  cases: 'api/bookmark/cases',
  key: 'bookmarks',
};
export const REGISTER: Cabinet = { folders: 'api/plr', cases: 'api/plr/cases', key: 'plrs' };

export const TITLE_TAKEN = 'ERR_PLR_001';
export const NO_TITLE = 'Please enter a valid Title.';

export const nameOf = ({ title, topic1, dataType }: Folder): string =>
  (dataType === 'offline' && topic1) || title;

/** The title of a folder still to be made, wherever it is typed. */
export function newTitle({ key }: Cabinet, ...validators: ValidatorFn[]): Draft {
  return new Draft(`title of new ${key}`, ...validators);
}

/** The folders of a cabinet, for the page that shows them. */
export function foldersOf(
  { folders, key }: Cabinet,
  query: readonly Pair[] = [],
): Answer<readonly Folder[]> {
  const server = inject(MainServer);
  return new Answer(async () => {
    const call = { success: 'SUCCESS', query };
    const outcome = await server.get<Record<string, readonly SentFolder[]>>(folders, call);
    return mapped(outcome, (reply) =>
      reply[key]?.map((folder) => ({ ...folder, title: folder.title ?? folder.topic1 ?? '' })),
    );
  });
}

import { inject } from '@angular/core';
import type { ValidatorFn } from '@angular/forms';
import { Answer } from '../../providers/answer';
import { Draft } from '../../providers/draft';
import { MainServer, type Call, type Pair } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import {
  asFlag,
  asText,
  fieldOf,
  listOf,
  recordOf,
  type Read,
  type Reading,
} from '../../providers/reading';

/** A titled folder of cases: of the bookmarks, or an entry of the law register. */
const sentFolder = recordOf({
  id: asText,
  title: asText,
  /** What an "offline" entry of the register is called. */
  topic1: asText,
  dataType: asText,
  /** Whether it holds the cases that were asked about. */
  casestatus: asFlag,
});
export type Folder = Reading<typeof sentFolder>;

/** An "offline" entry may come without a title. */
const folder: Read<Folder> = (sent) => {
  const read = sentFolder(sent);
  return { ...read, title: read.title || read.topic1 };
};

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

const TITLE_TAKEN = 'ERR_PLR_001';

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
  const read = fieldOf(key, listOf(folder));
  return new Answer(() => server.get(folders, { success: 'SUCCESS', query, read }));
}

/**
 * Makes folders; answers whether there is a new one. That a title is taken is told in the words given,
 * at the foot, where they cover no field.
 */
export function folderMaker(): (cabinet: Cabinet, call: Call, taken: string) => Promise<boolean> {
  const server = inject(MainServer);
  const notices = inject(Notices);
  return async ({ folders }, call, taken) => {
    const outcome = await server.post(folders, {
      success: 'SUCCESS',
      wait: true,
      notices: { [TITLE_TAKEN]: null },
      ...call,
    });
    if (!outcome.ok && outcome.failure.code === TITLE_TAKEN) {
      notices.presentToast(taken, 5000, 'bottom');
    }
    return outcome.ok;
  };
}

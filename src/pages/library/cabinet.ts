import { inject } from '@angular/core';
import type { ValidatorFn } from '@angular/forms';
import { Subject } from 'rxjs';
import { Answer } from '../../providers/answer';
import { draftOf, type Draft } from '../../providers/draft';
import {
  MainServer,
  type Call,
  type Failure,
  type Outcome,
  type Pair,
} from '../../providers/main-server';
import {
  asFlag,
  asText,
  fieldOf,
  listOf,
  recordOf,
  type Read,
  type Reading,
} from '../../providers/reading';

const sentFolder = recordOf({
  id: asText,
  title: asText,
  /** What an "offline" entry of the register is called. */
  topic1: asText,
  dataType: asText,
  /** Whether it holds the cases that were asked about. */
  casestatus: asFlag,
});

/** A folder of cases: of the bookmarks, or an entry of the law register. */
export interface Folder extends Pick<Reading<typeof sentFolder>, 'id' | 'dataType' | 'casestatus'> {
  /** The one name by which it is shown, searched and asked about. */
  readonly name: string;
}

const folder: Read<Folder> = (sent) => {
  const { title, topic1, ...rest } = sentFolder(sent);
  return { ...rest, name: (rest.dataType === 'offline' && topic1) || title || topic1 };
};

/** Where the server keeps folders of one kind and the cases in them. */
export interface Cabinet {
  readonly folders: string;
  readonly cases: string;
  /** The key of the folders in a reply. */
  readonly key: string;
  /** Tells of what has become of its folders elsewhere, also where the answer was lost. */
  readonly changed: Subject<'made' | 'renamed' | 'filed'>;
}

export const BOOKMARKS: Cabinet = {
  folders: 'api/bookmark/category',
  cases: 'api/bookmark/cases',
  key: 'bookmarks',
  changed: new Subject(),
};
export const REGISTER: Cabinet = {
  folders: 'api/plr',
  cases: 'api/plr/cases',
  key: 'plrs',
  changed: new Subject(),
};

const TITLE_TAKEN = 'ERR_PLR_001';

/** The title of a folder still to be made, wherever it is typed. */
export function newTitle({ key }: Cabinet, ...validators: ValidatorFn[]): Draft {
  return draftOf(`title of new ${key}`, ...validators);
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
 * Makes folders. That a title is taken is told in the words given, at the foot, where they cover no field.
 */
export function folderMaker(): (
  cabinet: Cabinet,
  call: Call,
  taken: string,
) => Promise<Outcome<unknown>> {
  const server = inject(MainServer);
  return async ({ folders, changed }, call, taken) => {
    const outcome = await server.post(folders, {
      success: 'SUCCESS',
      wait: true,
      notices: { [TITLE_TAKEN]: { text: taken, duration: 5000, position: 'bottom' } },
      ...call,
    });
    if (outcome.ok || mayBeDone(outcome.failure)) changed.next('made');
    return outcome;
  };
}

/** Whether the server may have done what was asked all the same, since its answer was lost. */
export const mayBeDone = ({ kind }: Failure): boolean =>
  ['offline', 'timeout', 'failed'].includes(kind);

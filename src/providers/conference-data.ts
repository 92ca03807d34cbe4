/*
 * Reads the sample programme from a bundled JSON file, links its sessions and speakers to each
 * other, and answers queries about days, speakers, tracks and the map. The queries go through
 * `load`, which keeps the linked programme for later calls. The filter writes its result as `hide`
 * flags into those shared objects, so a new query overwrites what an earlier one has marked.
 */
import { inject, Injectable } from '@angular/core';
import { UserData } from './user-data';

export interface Speaker {
  readonly id: string;
  readonly name: string;
  readonly profilePic?: string;
  readonly about?: string;
  /**
   * Absent for a speaker whom no session names.
   */
  sessions?: ProgrammeSession[];
}

export interface ProgrammeSession {
  readonly id: string;
  readonly name: string;
  readonly description?: string;
  readonly location?: string;
  readonly timeStart?: string;
  readonly timeEnd?: string;
  readonly speakerNames?: readonly string[];
  readonly tracks?: readonly string[];
  speakers?: Speaker[];
  hide?: boolean;
}

interface Group {
  readonly sessions: readonly ProgrammeSession[];
  hide?: boolean;
}

interface Day {
  readonly groups: readonly Group[];
  shownSessions?: number;
}

export interface Programme {
  readonly schedule: readonly Day[];
  readonly speakers: readonly Speaker[];
  readonly map?: unknown;
  tracks?: string[];
}

/** The sample event programme that the demonstration pages show. */
@Injectable({ providedIn: 'root' })
export class ConferenceData {
  private readonly userData = inject(UserData);
  private data?: Programme;

  async load(): Promise<Programme> {
    // A failed read leaves `data` unset, so the next call tries again. Linking the same object
    // twice would list each session twice with its speakers.
    return (this.data ??= link(await readProgramme()));
  }

  /** A day with the sessions hidden that the query, the tracks or the segment leave out. */
  async getTimeline(
    dayIndex: number,
    queryText = '',
    excludeTracks: readonly string[] = [],
    segment = 'all',
  ): Promise<Day> {
    const day = (await this.load()).schedule[dayIndex];
    // "Web, dev " gives ["web", "dev"]. Without the filter, the blank at the end would leave an
    // empty word, which every name includes.
    const words = queryText
      .toLowerCase()
      .split(/[,.\s-]+/)
      .filter(Boolean);
    // One matching word is enough, and so is one track that is not excluded. A session without
    // tracks stays hidden, since `some` finds nothing in an empty list.
    const isShown = ({ name, tracks = [] }: ProgrammeSession): boolean =>
      (!words.length || words.some((word) => name.toLowerCase().includes(word))) &&
      tracks.some((track) => !excludeTracks.includes(track)) &&
      (segment !== 'favorites' || this.userData.hasFavorite(name));
    for (const group of day.groups) {
      for (const session of group.sessions) session.hide = !isShown(session);
      group.hide = group.sessions.every(({ hide }) => hide);
    }
    // Counts by the flags set just above, so it has to follow the loop.
    day.shownSessions = day.groups
      .flatMap(({ sessions }) => sessions)
      .filter(({ hide }) => !hide).length;
    return day;
  }

  async getSpeakers(): Promise<readonly Speaker[]> {
    const surname = ({ name }: Speaker): string => name.split(' ').at(-1) ?? '';
    // Sorts a copy, because `sort` works in place and would reorder the kept programme.
    return [...(await this.load()).speakers].sort((a, b) => surname(a).localeCompare(surname(b)));
  }

  async getTracks(): Promise<readonly string[]> {
    return [...((await this.load()).tracks ?? [])].sort();
  }

  async getMap(): Promise<unknown> {
    return (await this.load()).map;
  }
}

/** The phone's own HTTP client, which servers are asked by, cannot read the app's files. */
async function readProgramme(): Promise<Programme> {
  const file = await fetch('assets/data/data.json');
  return (await file.json()) as Programme;
}

/** Gives sessions their speakers, speakers their sessions, and the programme its tracks. */
function link(data: Programme): Programme {
  const sessions = data.schedule.flatMap(({ groups }) => groups).flatMap((group) => group.sessions);
  for (const session of sessions) {
    // A name that no speaker bears is left out.
    session.speakers = (session.speakerNames ?? []).flatMap(
      (name) => data.speakers.find((speaker) => speaker.name === name) ?? [],
    );
    for (const speaker of session.speakers) (speaker.sessions ??= []).push(session);
  }
  data.tracks = [...new Set(sessions.flatMap(({ tracks = [] }) => tracks))];
  return data;
}

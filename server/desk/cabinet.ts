export interface FiledCase {
  readonly id: string;
  readonly citation: string;
  updated: Date;
  notes?: string;
}

/** A bookmark folder or an entry of the law register. */
export interface Folder {
  readonly id: string;
  title: string;
  /** The name of an "offline" register entry. */
  topic: string;
  description?: string;
  readonly dataType: 'online' | 'offline';
  /** By case id; what was filed last stands first. */
  cases: ReadonlyMap<string, FiledCase>;
}

let lastId = 300;

/** Titled folders with cases in them; the newest folder stands first, for clients that show few. */
export class Cabinet {
  private kept: readonly Folder[] = [];

  get folders(): readonly Folder[] {
    return this.kept;
  }

  find(id: string | null): Folder | undefined {
    return this.kept.find((folder) => folder.id === id);
  }

  /** Makes no folder when the title is taken. */
  add(title: string, details: Partial<Folder> = {}): Folder | undefined {
    if (this.kept.some((folder) => folder.title === title)) return undefined;
    const id = String(++lastId);
    const folder: Folder = {
      id,
      title,
      topic: title,
      dataType: 'online',
      cases: new Map(),
      ...details,
    };
    this.kept = [folder, ...this.kept];
    return folder;
  }

  remove(folder: Folder): void {
    this.kept = this.kept.filter((other) => other !== folder);
  }
}

/** A case that is filed already keeps its notes. */
export function file(
  folder: Folder,
  cases: readonly Pick<FiledCase, 'id' | 'citation'>[],
  updated = new Date(),
): void {
  const filed = cases.map(({ id, citation }) => [id, { id, citation, updated }] as const);
  folder.cases = new Map([...filed, ...folder.cases]);
}

export function unfile(folder: Folder, ids: readonly string[]): void {
  folder.cases = new Map([...folder.cases].filter(([id]) => !ids.includes(id)));
}

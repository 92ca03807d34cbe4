import {
  InjectionToken,
  reflectComponentType,
  type InputSignalWithTransform,
  type Type,
} from '@angular/core';
import type { PageName, Variant } from './page-names';

export type PageType = Type<unknown>;
export type Params = Readonly<Record<string, unknown>>;

/** A page by its name in the page table, or by its class. */
export type Page = PageName | PageType;

/** The table of pages adds itself here, so that what each page takes is known wherever one is opened. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Pages {}
type Loaders = Pages extends { readonly loaders: infer All } ? All : never;

type ClassOf<Opened> = Opened extends keyof Loaders
  ? Loaders[Opened] extends () => Promise<Type<infer Class>>
    ? Class
    : never
  : Opened extends Type<infer Class>
    ? Class
    : never;

/** What may be given to an input; never where it is none. */
type GivenTo<Input> =
  Input extends InputSignalWithTransform<infer Shown, infer Given>
    ? { shown: Shown; given: Given }['given']
    : never;

type InputsOf<Class> = {
  readonly [Name in keyof Class as [GivenTo<Class[Name]>] extends [never] ? never : Name]?: GivenTo<
    Class[Name]
  >;
};

/** The parameters that a page reads: its inputs, or all that its input `params` holds. */
export type ParamsOf<Opened extends Page> = Opened extends Page
  ? Read<InputsOf<ClassOf<Opened>>>
  : never;

type Read<Inputs> = 'params' extends keyof Inputs
  ? NonNullable<Inputs['params']>
  : keyof Inputs extends never
    ? Readonly<Record<string, undefined>>
    : Inputs;

/** One page: the name by which others open it, and its part of the address. */
export interface PageRow {
  readonly name: PageName;
  readonly segment: string;
  /** A parameter that stands after it in the address, unless it has its usual value. */
  readonly variant?: Variant;
  readonly load: () => Promise<PageType>;
}

export const PAGE_TABLE = new InjectionToken<readonly PageRow[]>('page table');

/**
 * What the page reads of its parameters: a page declares each as an input, or takes the whole record
 * as its input `params`. One that is not set leaves the input its default.
 */
export function acceptedBy(page: PageType, given: Params): Params {
  const params = Object.fromEntries(
    Object.entries(given).filter(([, value]) => value !== undefined && value !== null),
  );
  const inputs = reflectComponentType(page)?.inputs.map(({ templateName }) => templateName) ?? [];
  return Object.fromEntries(
    Object.entries({ ...params, params }).filter(([key]) => inputs.includes(key)),
  );
}

/** The row's part of the address, each ":name" filled with the parameter of that name. */
export function addressOf({ segment, variant }: PageRow, params: Params = {}): string {
  const value = variant && textOf(params[variant.param]);
  const pattern = value && value !== variant.usual ? `${segment}/:${variant.param}` : segment;
  return pattern.replace(/:(\w+)/g, (_, key: string) => encodeURIComponent(textOf(params[key])));
}

export function findAddress(
  table: readonly PageRow[],
  address: string,
): { row: PageRow; params: Params } | undefined {
  const parts = address.split('/');
  for (const row of table) {
    const { segment, variant } = row;
    const pattern = [...segment.split('/'), ...(variant ? [`:${variant.param}`] : [])];
    const matches = pattern.every((part, i) => part.startsWith(':') || part === parts[i]);
    if (!matches || parts.length > pattern.length) continue;
    const params = pattern.flatMap((part, i) =>
      part.startsWith(':') && parts[i] ? [[part.slice(1), decoded(parts[i])]] : [],
    );
    return { row, params: Object.fromEntries(params) as Params };
  }
  return undefined;
}

function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

function decoded(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

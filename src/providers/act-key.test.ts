/*
 * Pins down how names become keys: lower case, without spaces, dots, commas, hyphens or round
 * brackets, while `&`, `/` and `’` stay.
 */
import { expect, it } from 'vitest';
import { actKey } from './act-key';

it.each([
  ['Integrated Penal Code', 'integratedpenalcode'],
  ['Land Reform (Amendment) Act, No. 68', 'landreformamendmentactno68'],
  ['Marriage Act & Rules - Sec. 13-B', 'marriageact&rulessec13b'],
  ['Owners’ Act/Code', 'owners’act/code'],
])('writes "%s" as the search knows it', (name, key) => {
  expect(actKey(name)).toBe(key);
});

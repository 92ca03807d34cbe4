import type { Radio } from '../../ui/radio-row';

/** The months by the numbers that the server knows them by. */
export const MONTHS: Readonly<Record<string, string>> = {
  1: 'January',
  2: 'February',
  3: 'March',
  4: 'April',
  5: 'May',
  6: 'June',
  7: 'July',
  8: 'August',
  9: 'September',
  10: 'October',
  11: 'November',
  12: 'December',
};

/** How a bench's strength compares with the number entered. */
export const COMPARISONS: readonly Radio[] = [
  { value: 'eq', label: '=' },
  { value: 'gt', label: '>' },
  { value: 'lt', label: '<' },
];

/** As "07-03-2026 16:05". */
export function minuteText(time: Date): string {
  const two = (value: number) => String(value).padStart(2, '0');
  // Months count from 0, so March gives 2 and needs the added 1.
  const date = [two(time.getDate()), two(time.getMonth() + 1), time.getFullYear()].join('-');
  return `${date} ${two(time.getHours())}:${two(time.getMinutes())}`;
}

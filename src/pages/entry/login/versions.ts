/** Compares "1.2.0" with "1.10.0" number by number; what is no version is never older. */
export function isOlder(installed: string, newest: string): boolean {
  const [own, other] = [installed, newest].map((version) => version.split('.').map(Number));
  if ([...own, ...other].some(isNaN)) return false;
  const length = Math.max(own.length, other.length);
  const differing = Array.from({ length }, (_, i) => (own[i] ?? 0) - (other[i] ?? 0)).find(Boolean);
  return differing !== undefined && differing < 0;
}

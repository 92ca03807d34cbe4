/** Settles once the browser has drawn what stands in the document now. */
export function painted(): Promise<void> {
  return new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
}

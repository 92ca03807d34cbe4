/** How long the server may take to tell, in milliseconds; the user waits for a word meanwhile. */
const PATIENCE = 5000;

/** Whether the web server has a newer release than the one running, whose files are then gone. */
export async function isOutdated(): Promise<boolean> {
  const script = document.querySelector('script[type=module]')?.getAttribute('src');
  try {
    const reply = await fetch(document.baseURI, {
      cache: 'no-store',
      signal: AbortSignal.timeout(PATIENCE),
    });
    const page = await reply.text();
    // Something else may answer in the server's place, such as the sign-in page of a public network.
    return reply.ok && page.includes('<app-root') && !page.includes(`"${script}"`);
  } catch {
    return false;
  }
}

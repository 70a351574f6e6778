/** Fetches for the flag client, which takes over any answer as it is, even one without flags. */
export async function fetchFlags(url: string, options: RequestInit) {
  const response = await fetch(url, options);
  if (options.method === 'GET' && response.status === 200) {
    const { toggles } = await response.clone().json();
    if (!Array.isArray(toggles) || !toggles.every((toggle) => typeof toggle?.name === 'string')) {
      throw new Error('The flag service gave an unreadable answer');
    }
  }
  return response;
}

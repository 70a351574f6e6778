async function fetchReadable(url: string, options: RequestInit) {
  const response = await fetch(url, options);
  if (options.method === 'GET' && response.status === 200) {
    const { toggles } = await response.clone().json();
    if (!Array.isArray(toggles) || !toggles.every((toggle) => typeof toggle?.name === 'string')) {
      throw new Error('The flag service gave an unreadable answer');
    }
  }
  return response;
}

/** Fetches for the flag client, which takes over any answer as it is, even one without flags. */
export const fetchFlags = (url: string, options: RequestInit) =>
  fetchReadable(url, options).catch((error: unknown) => {
    // The client knows a request that it has given up by this name, which phones do not use.
    if (!options.signal?.aborted) throw error;
    throw Object.assign(new Error('The request was given up'), { name: 'AbortError' });
  });

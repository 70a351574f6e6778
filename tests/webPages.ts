type Outcome = 'shown' | 'opened again' | 'closed';

/** What becomes of a page of the web inside the app, on either phone and in a browser. */
export const webPages = {
  'comes late': 'shown',
  'waits for a picture': 'shown',
  'refuses a form': 'shown',
  'is refused': 'opened again',
  'finds the service broken': 'opened again',
  'cannot be reached': 'opened again',
  'ends on a website that leads on': 'closed',
} satisfies Record<string, Outcome>;

export type WebPageCase = keyof typeof webPages;

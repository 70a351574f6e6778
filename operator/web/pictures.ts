/*
 * Reads a folder of pictures into memory when the service is created and serves them by file name.
 * Other pages build their links with pictureAddress.
 */
import { readFileSync, readdirSync } from 'node:fs';
import path from 'node:path';

import { refuse } from '../http/messages';
import type { Service } from '../http/routes';

/**
 * Files here go out as image/png whatever their ending.
 */
const FOLDER = path.join(__dirname, 'pictures');
const PATH = '/web/pictures';

/**
 * An empty origin gives an address relative to the site, such as /web/pictures/a.png.
 */
export const pictureAddress = (origin: string, name: string) => `${origin}${PATH}/${name}.png`;

/** The pictures to which offers refer. */
export function pictures(): Service {
  // Keys keep the ending, as addresses do.
  const files = new Map(
    readdirSync(FOLDER).map((name) => [name, readFileSync(path.join(FOLDER, name))]),
  );
  return {
    name: 'pictures',
    routes: [
      {
        method: 'GET',
        path: `${PATH}/:name`,
        operation: 'picture',
        answer: ({ params }) => {
          // The name is looked up in the map and never used as a path on disk.
          const body = files.get(params.name ?? '');
          if (!body) throw refuse(404, 'unknownPicture', 'There is no such picture.');
          return {
            status: 200,
            headers: { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=3600' },
            body,
          };
        },
      },
    ],
  };
}

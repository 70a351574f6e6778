/*
 * Serves one video file and a bare HTML page that plays it. The page refers to the clip by a
 * relative address, and the browser then fetches it, usually in byte ranges, which clip cuts out
 * of the whole file.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { type Answer, html, type Request } from '../http/messages';
import type { Service } from '../http/routes';

/** Apple's players ask for a video in parts, and refuse one that comes whole. */
function clip({ headers }: Request): Answer {
  const whole = readFileSync(path.join(__dirname, 'clip.mp4'));
  const kind = { 'Content-Type': 'video/mp4', 'Accept-Ranges': 'bytes' };
  // Matches one range with a start, such as "bytes=0-1" or "bytes=500-". Other forms, such as
  // "bytes=-500", leave from undefined and get the whole file.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
  // The end of a range is inclusive but that of subarray is not, hence the added one. In a file of
  // 1000 bytes, "bytes=990-2000" gives 10 bytes and the header "bytes 990-999/1000".
  const body = whole.subarray(Number(from), to ? Number(to) + 1 : undefined);
  // A start past the end of the file leaves nothing to send, so the whole clip goes out with 200.
  if (!from || body.length === 0) return { status: 200, headers: kind, body: whole };
  const range = `bytes ${from}-${Number(from) + body.length - 1}/${whole.length}`;
  return { status: 206, headers: { ...kind, 'Content-Range': range }, body };
}

/**
 * From /video/7 the address clip.mp4 leads to /video/clip.mp4. The video is muted because browsers
 * commonly block autoplay with sound.
 */
const player = ({ url }: Request) =>
  html(`<!doctype html>
<html lang="cs">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Video</title>
<link rel="icon" href="data:,">
<body style="margin: 0; background: #000">
<video src="clip.mp4" controls muted playsinline ${url.searchParams.get('autoplay') === '1' ? 'autoplay' : ''} style="display: block; width: 100vw; height: 100vh"></video>
</html>`);

/** The video service. It holds one short clip, which its player shows for every id. */
export const videoService = (): Service => ({
  name: 'video',
  routes: [
    { method: 'GET', path: '/video/clip.mp4', operation: 'clip', answer: clip },
    { method: 'GET', path: '/video/:id', operation: 'player', answer: player },
  ],
});

import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import path from 'node:path';
import { pipeline } from 'node:stream/promises';

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.otf': 'font/otf',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

const encodings = [
  { name: 'br', suffix: '.br' },
  { name: 'gzip', suffix: '.gz' },
];

/** The bundler writes a content hash of 32 digits before the last suffix. */
const isHashed = (file: string) => /[.-][0-9a-f]{32}\./.test(path.basename(file));

const sizeOf = async (file: string) => {
  const found = await stat(file).catch(() => undefined);
  return found?.isFile() ? found.size : undefined;
};

/** The file that a path names below the folder; nothing for a path that leads out of it. */
function resolveInside(folder: string, urlPath: string): string | undefined {
  let decoded: string;
  try {
    decoded = decodeURIComponent(urlPath);
  } catch {
    return undefined;
  }
  if (decoded.includes('\0')) return undefined;
  const file = path.resolve(folder, `.${path.posix.normalize(`/${decoded}`)}`);
  return file.startsWith(folder + path.sep) ? file : undefined;
}

const accepts = (request: IncomingMessage, encoding: string) =>
  String(request.headers['accept-encoding'] ?? '')
    .split(',')
    .some((entry) => {
      const [name, quality] = entry.trim().split(';');
      return name === encoding && !/^\s*q=0(\.0*)?$/.test(quality ?? '');
    });

/**
 * Serves the built app. A path without a file is a screen of the app and gets its page; a missing
 * file with a suffix is an error, so that a stale page does not read HTML as a script.
 */
export async function serveFile(
  folder: string,
  urlPath: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const root = path.resolve(folder);
  let file = resolveInside(root, urlPath);
  if (!file || (await sizeOf(file)) === undefined) {
    file = path.extname(urlPath) ? undefined : path.join(root, 'index.html');
  }
  const size = file && (await sizeOf(file));
  if (!file || size === undefined) {
    response.writeHead(404, {
      'Content-Type': 'text/plain; charset=utf-8',
      'Cache-Control': 'no-cache',
    });
    response.end('Not found');
    return;
  }

  let sent = { file, size, headers: {} as Record<string, string> };
  for (const { name, suffix } of encodings) {
    const packedSize = accepts(request, name) ? await sizeOf(file + suffix) : undefined;
    if (packedSize !== undefined) {
      sent = { file: file + suffix, size: packedSize, headers: { 'Content-Encoding': name } };
      break;
    }
  }
  response.writeHead(200, {
    'Content-Type': contentTypes[path.extname(file).toLowerCase()] ?? 'application/octet-stream',
    'Content-Length': sent.size,
    'Cache-Control': isHashed(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    Vary: 'Accept-Encoding',
    'X-Content-Type-Options': 'nosniff',
    ...sent.headers,
  });
  if (request.method === 'HEAD') response.end();
  else await pipeline(createReadStream(sent.file), response);
}

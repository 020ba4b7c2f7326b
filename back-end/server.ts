import type { Server } from 'node:http';
import { readFileSync, statSync } from 'node:fs';
import { join, resolve, sep } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import { type Http2Bindings, type HttpBindings, serve } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { getMimeType } from 'hono/utils/mime';
import { createBackEnd } from './app';

const root = resolve(process.env.DIST ?? 'dist-web');
const startPage = join(root, 'index.html');

type File = { changed: number; plain: Buffer; type: string; br?: Buffer; gzip?: Buffer };
const files = new Map<string, File>();

const compressors = {
  br: (text: Buffer) => brotliCompressSync(text, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (text: Buffer) => gzipSync(text),
};

/** A file of the exported page, read again only when an export has replaced it. */
function fileAt(path: string): File | undefined {
  const canExist = path.startsWith(root + sep) && !path.includes('\0');
  const stat = canExist ? statSync(path, { throwIfNoEntry: false }) : undefined;
  if (!stat?.isFile()) return undefined;
  let file = files.get(path);
  if (file?.changed !== stat.mtimeMs) {
    const type = getMimeType(path) ?? 'application/octet-stream';
    file = { changed: stat.mtimeMs, plain: readFileSync(path), type };
    files.set(path, file);
  }
  return file;
}

function fileResponse(path: string, accepted: string): Response | undefined {
  const file = fileAt(path);
  if (!file) return undefined;
  const headers = new Headers({ 'content-type': file.type, vary: 'accept-encoding' });
  // The name of a bundle or picture holds a hash of its content; the start page must always be the newest.
  const isHashed = /[.-][\da-f]{32}\./.test(path);
  headers.set('cache-control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
  const encoding = (['br', 'gzip'] as const).find((name) => accepted.includes(name));
  if (!encoding || !/^text|javascript|json|svg|ttf|wasm/.test(file.type))
    return new Response(body(file.plain), { headers });
  file[encoding] ??= compressors[encoding](file.plain);
  headers.set('content-encoding', encoding);
  return new Response(body(file[encoding]), { headers });
}

const body = (buffer: Buffer) => new Uint8Array(buffer);

const app = createBackEnd();
app.get('*', (context) => {
  const accepted = context.req.header('accept-encoding') ?? '';
  const { path } = context.req;
  const file = fileResponse(join(root, decoded(path)), accepted);
  if (file) return file;
  // Links into the app open it, whatever they name.
  if (path !== '/' && !context.req.header('accept')?.includes('text/html')) return context.text('Not found', 404);
  return fileResponse(startPage, accepted) ?? context.text(`There is no exported page in ${root}`, 404);
});

function decoded(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

/** A request that the back end lets fail is one whose connection breaks. */
async function fetch(request: Request, { incoming }: HttpBindings | Http2Bindings) {
  try {
    return await app.fetch(request);
  } catch {
    incoming.socket.destroy();
    return RESPONSE_ALREADY_SENT;
  }
}

const port = Number(process.env.PORT ?? 8080);
const server = serve({ fetch, hostname: '127.0.0.1', port }, (address) =>
  console.log(`http://127.0.0.1:${address.port}`),
) as Server;
// A browser sends a request again by itself when a connection that served before breaks, so none serves twice.
server.maxRequestsPerSocket = 1;

import { type Context, Hono } from 'hono';
import type { Demo } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { newToken } from '../../worlds/numbers';
import { isRecord, type World } from '../../worlds/world';

/** Above this number the oldest files are deleted, so that long test runs don't use up the memory. */
const MAX_FILES = 40;

export const uploadApi = new Hono<Demo>();

interface Upload {
  type: string;
  data: Uint8Array<ArrayBuffer>;
}

const uploadsOf = kept((_: World) => new Map<string, Upload>());

/** Reads an uploaded file, which the form holds as JSON with the data in base64. */
export async function readFile(c: Context<Demo>, field: 'img' | 'video' | 'file', kind: RegExp) {
  let file: unknown;
  try {
    file = JSON.parse(String((await c.req.parseBody())[field]));
  } catch {
    throw new Refusal(400, 'The form is not readable');
  }
  if (!isRecord(file) || typeof file.data !== 'string' || !file.data)
    throw new Refusal(400, 'The file is missing');
  const { fileName, type, data } = file;
  const bytes = Buffer.from(data.replace(/^data:[^,]*,/, ''), 'base64');
  c.get('logged').body = { [field]: { fileName, type, bytes: bytes.length } };
  // Phones leave the type empty if they don't know it.
  const knownType = String(type || 'image/jpeg');
  if (bytes.length === 0 || !kind.test(knownType)) throw new Refusal(400, 'This file can’t be used');
  return { type: knownType, data: new Uint8Array(bytes) };
}

/** Stores the file and returns its URL. */
function keep(world: World, file: Upload): string {
  const uploads = uploadsOf(world);
  const name = newToken();
  uploads.set(name, file);
  const [oldest] = uploads.keys();
  if (uploads.size > MAX_FILES && oldest) uploads.delete(oldest);
  return `/uploads/${encodeURIComponent(world.id)}/${name}`;
}

uploadApi.post('/auxiliaryservice/v1/imageupload/', async (c) =>
  c.json({ url: keep(c.get('world'), await readFile(c, 'img', /^image\/(jpe?g|png|webp|gif|heic)$/)) }),
);

uploadApi.post('/videoupload', async (c) =>
  c.json({ url: keep(c.get('world'), await readFile(c, 'video', /^video\//)) }),
);

export const uploadedFiles = new Hono<Demo>().get('/uploads/:world/:name', (c) => {
  const world = c.get('worlds').get(c.req.param('world'));
  const file = world && uploadsOf(world).get(c.req.param('name'));
  if (!file) throw new Refusal(404, 'There is no such file');
  const headers = {
    'Content-Type': file.type,
    'X-Content-Type-Options': 'nosniff',
    'Accept-Ranges': 'bytes',
  };
  // Video players need range requests to jump within a video.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('range') ?? '') ?? [];
  const size = file.data.length;
  const [first, last] = [Number(from), Math.min(to ? Number(to) : size, size - 1)];
  if (!from || first > last) return c.body(file.data, 200, headers);
  return c.body(file.data.slice(first, last + 1), 206, {
    ...headers,
    'Content-Range': `bytes ${first}-${last}/${size}`,
  });
});

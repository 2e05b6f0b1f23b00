import { noContent, notFound } from '../http/answers';
import { fileAnswer } from '../http/fileAnswer';
import type { Service } from '../http/Service';

/** Takes a form whose "key" names a prepared upload, and gives stored files back by their id. */
export const objectStorage: Service = async (request, { files, sent }) => {
  if (request.method === 'GET') {
    const file = files.get(new URL(request.url).pathname.split('/')[2] ?? '');
    return file?.bytes.length ? fileAnswer(request, file.bytes, file.type) : notFound('No such file.');
  }
  const form = await request.formData();
  const [key, file] = [form.get('key'), form.get('file')];
  const prepared = typeof key === 'string' && files.get(key);
  if (!prepared || form.get('policy') !== 'local') return new Response('AccessDenied', { status: 403 });
  // Storage reads a form in its order: fields after the file are not seen.
  if (!file || typeof file === 'string' || [...form.keys()].at(-1) !== 'file')
    return new Response('InvalidArgument: the file comes last', { status: 400 });
  prepared.bytes = new Uint8Array(await file.arrayBuffer());
  sent.uploads.push({ id: key, type: prepared.type, size: file.size });
  return noContent();
};

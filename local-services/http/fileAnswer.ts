/** A file, or the part of it that a player asks for. */
export const fileAnswer = (request: Request, bytes: Uint8Array, type: string) => {
  const headers = { 'content-type': type, 'accept-ranges': 'bytes' };
  const range = request.headers.get('range')?.match(/^bytes=(\d+)-(\d*)$/);
  if (!range) return new Response(bytes.slice(), { headers });
  const start = Number(range[1]);
  // Both ends are inclusive. Of 1000 bytes, "bytes=900-" gives 900 to 999, and "bytes=990-2000" is
  // cut to 999. A start of 1000 or more lies past the end and gets 416.
  const end = Math.min(range[2] ? Number(range[2]) : bytes.length - 1, bytes.length - 1);
  if (start > end)
    return new Response(null, { status: 416, headers: { 'content-range': `bytes */${bytes.length}` } });
  return new Response(bytes.slice(start, end + 1), {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${start}-${end}/${bytes.length}` },
  });
};

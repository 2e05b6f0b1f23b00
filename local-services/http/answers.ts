/** The answers that every service gives. */
export const json = (body: unknown, status = 200) => Response.json(body, { status });
/**
 * The body has to be null: Response throws when a 204 is given any other.
 */
export const noContent = () => new Response(null, { status: 204 });
export const notFound = (what = 'Nothing here.') => new Response(what, { status: 404 });

/**
 * The title is escaped here, but the body goes in as markup, so callers escape the text inside it.
 */
export const page = (title: string, body: string) =>
  new Response(
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>body{font:16px/1.5 system-ui;max-width:40rem;margin:2rem auto;padding:0 1rem;color:#161511;background:#f4f3ef}
main{background:#fff;border-radius:8px;padding:1rem 1.5rem}h1{font-size:1.4rem;line-height:1.2;overflow-wrap:anywhere}a{color:#0a6638}code{word-break:break-all}</style>
<main><h1>${escapeHtml(title)}</h1>${body}</main></html>`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );

/**
 * One pass over the text, so the ampersands it writes are not escaped again: "<" becomes "&#60;".
 */
export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

import { escapeHtml, page } from '../http/answers';
import type { Service } from '../http/Service';
import { ApiError } from '../marketplace-api/ApiError';
import { takeLinkToken } from '../marketplace-api/codes';

const line = (name: string, value: string) => `<p>${name}: <code>${escapeHtml(value)}</code></p>`;

/** Stands for the site's own pages: shows which one was asked for, and by whom. */
export const sitePages: Service = (request, world) => {
  const { pathname, searchParams } = new URL(request.url);
  const path = pathname.replace(/^\/site/, '') || '/';
  const arrived = [...searchParams].map(([name, value]) => line(escapeHtml(name), value)).join('');
  if (path !== '/redirect/') return page(`The site’s page ${path}`, arrived);
  try {
    const { email, redirectUrl } = JSON.parse(
      takeLinkToken(world, 'redirect', searchParams.get('token') ?? ''),
    );
    return page(`The site’s page ${redirectUrl}`, line('Signed in as', email));
  } catch (error) {
    if (!(error instanceof ApiError)) throw error;
    return page('This link has been used', line('Answer', error.translationKey));
  }
};

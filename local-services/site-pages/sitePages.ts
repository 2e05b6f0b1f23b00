import { escapeHtml, page } from '../http/answers';
import type { Service } from '../http/Service';
import { ApiError } from '../marketplace-api/ApiError';
import { takeLinkToken } from '../marketplace-api/codes';
import type { World } from '../world/World';
import { passwordPage } from './passwordPage';

const line = (name: string, value: string) => `<p>${escapeHtml(name)}: <code>${escapeHtml(value)}</code></p>`;

const redirected = (world: World, token: string) => {
  const { email, redirectUrl } = JSON.parse(takeLinkToken(world, 'redirect', token));
  return page(`The site’s page ${redirectUrl}`, line('Signed in as', email));
};

/** Stands for the site's own pages: shows which one was asked for, and by whom. */
export const sitePages: Service = async (request, world) => {
  const { pathname, searchParams } = new URL(request.url);
  const path = pathname.replace(/^\/site/, '') || '/';
  try {
    if (path === '/redirect/') return redirected(world, searchParams.get('token') ?? '');
    if (path === '/reset-password/') return await passwordPage(request, world);
  } catch (error) {
    if (!(error instanceof ApiError)) throw error;
    return page('This link doesn’t work any more', line('Answer', error.translationKey));
  }
  const arrived = [...searchParams].map(([name, value]) => line(name, value));
  return page(`The site’s page ${path}`, arrived.join(''));
};

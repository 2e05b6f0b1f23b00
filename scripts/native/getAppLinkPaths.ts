import fs from 'node:fs';
import path from 'node:path';
import type { RouteWords } from '../../src/shared-common/urls/clientRouting';
import { fixedPaths, linkTemplates, specialPaths } from '../../src/shared-common/urls/routeTemplates';

const readRouteWords = (site: string): RouteWords => {
  const file = path.resolve(`src/sites/${site}/routes.ts`);
  return fs.existsSync(file) ? require(file).routes : {};
};

const untilHole = (route: string) => route.split('[')[0] ?? route;

/**
 * The web pages whose links open the app. Those that the app itself opens in the browser are missing on purpose:
 * the system would send them straight back.
 */
export const getAppLinkPaths = (site: string): string[] => {
  const words = readRouteWords(site);
  const pages = { ...fixedPaths, ...words.pages };
  const { user, breeder } = { ...specialPaths, ...words.special };
  return [
    untilHole(words.links?.listingDetails ?? linkTemplates.listingDetails.path),
    untilHole(user),
    ...(breeder ? [untilHole(breeder)] : []),
    '/signup/confirm-email/',
    ...[
      words.links?.chat ?? linkTemplates.chat.path,
      pages.settings,
      pages.myProfile,
      pages.myFavoriteAdverts,
      pages.mySavedSearches,
    ].map((page) => page.replace(/\/$/, '')),
  ];
};

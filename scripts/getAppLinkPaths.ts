import fs from 'node:fs';
import path from 'node:path';
import { makePageRouting, type RouteWords } from '../src/shared-common/urls/clientRouting';
import { linkTemplates } from '../src/shared-common/urls/routeTemplates';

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
  const routing = makePageRouting(words);
  const pages = [
    routing.chat(),
    routing.settings,
    routing.myProfile,
    routing.myFavoriteAdverts,
    routing.mySavedSearches,
  ];
  return [
    untilHole(words.links?.listingDetails ?? linkTemplates.listingDetails.path),
    routing.userBase,
    '/signup/confirm-email/',
    ...pages.map((page) => page.replace(/\/$/, '')),
  ];
};

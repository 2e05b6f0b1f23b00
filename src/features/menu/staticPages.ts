import { getFullUrlForRoute } from '@/navigation/getFullUrlForRoute';
import { externalLinks, routing } from '@/sites';

/** The information pages, by their path on the site. Support has an address of its own. */
export const StaticRoute = {
  about: routing.aboutMobile,
  support: 'support',
  privacy: routing.privacyPolicyMobile,
  terms: routing.termsAndConditionsMobile,
  press: routing.pressMobile,
} as const;

const sitePage = (path: string, translationKey: string) => ({
  url: getFullUrlForRoute(path),
  translationKey,
});

/** In the order of the menu. */
export const links = {
  [StaticRoute.about]: sitePage(StaticRoute.about, 'footer:information.aboutUs'),
  [StaticRoute.privacy]: sitePage(StaticRoute.privacy, 'footer:information.privacy'),
  [StaticRoute.support]: { url: externalLinks.support ?? '', translationKey: 'footer:information.support' },
  [StaticRoute.press]: sitePage(StaticRoute.press, 'footer:information.press'),
  [StaticRoute.terms]: sitePage(StaticRoute.terms, 'footer:information.terms'),
};

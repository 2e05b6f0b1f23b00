import { t } from '@/translations/i18n';

const allSteps = [
  { name: 'find', picture: 'FindImage' },
  { name: 'chat', picture: 'ChatImage' },
  { name: 'opportunity', picture: 'OpportunityImage' },
  { name: 'moneyIsSafe', picture: 'MoneyIsSafeImage' },
];

export type OnBoardingPage = { title: string; description: string; picture: string };

/** The pages of the onboarding. Safe money is promised only where deposits can be paid. */
export const makePages = (hasDeposits: boolean): OnBoardingPage[] =>
  allSteps
    .filter(({ name }) => hasDeposits || name !== 'moneyIsSafe')
    .map(({ name, picture }) => ({
      title: t(`onBoarding:${name}.title`),
      description: t(`onBoarding:${name}.description`),
      picture,
    }));

import { colors } from '@/mobile-ui-library/theme/theme';
import { getPetContextPath } from '../getPetContextPath';

export type StepName = 'disabled' | 'start' | 'confirm' | 'underAge';

type Step = {
  icon: { name: 'Accept' | 'QuestionMark' | 'Warning'; color: string };
  /** String-table keys. */
  translations: {
    heading: string;
    subheading: string | null;
    warningMessage: string | null;
    button: string;
    backButton: string;
  };
};

const key = (group: string, path: string) => `negotiation:paymentConfirmed.actions.${group}.modal.${path}`;
const firstButton = key('confirmPet', 'buttonText');
const lastButton = key('confirmCollection', 'buttonText');
const goBack = 'common:goBack';

const steps: Record<StepName, (context: string) => Step> = {
  disabled: () => ({
    icon: { name: 'Warning', color: colors['red-700'] },
    translations: {
      heading: key('confirmCollection', 'disabled.heading'),
      subheading: key('confirmCollection', 'disabled.subheading'),
      warningMessage: null,
      button: firstButton,
      backButton: goBack,
    },
  }),
  start: (context) => ({
    icon: { name: 'Accept', color: colors['teal-700'] },
    translations: {
      heading: key('confirmCollection', `${context}heading`),
      subheading: key('confirmCollection', `${context}subheading`),
      warningMessage: null,
      button: firstButton,
      backButton: goBack,
    },
  }),
  confirm: (context) => ({
    icon: { name: 'QuestionMark', color: colors['orange-700'] },
    translations: {
      heading: key('confirmPet', `${context}heading`),
      subheading: null,
      warningMessage: null,
      button: lastButton,
      backButton: goBack,
    },
  }),
  underAge: (context) => ({
    icon: { name: 'Warning', color: colors['red-700'] },
    translations: {
      heading: key('petUnderAge', `${context}heading`),
      // There is no text of its own for several pets.
      subheading: key('petUnderAge', context === 'petContext.' ? 'petContext.subheading' : 'subheading'),
      warningMessage: key('petUnderAge', 'warning'),
      button: lastButton,
      backButton: key('petUnderAge', 'backButton'),
    },
  }),
};

export const getConfirmCollectionStep = (name: StepName, numberOfPets?: number) =>
  steps[name](getPetContextPath(numberOfPets));

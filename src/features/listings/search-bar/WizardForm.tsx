import { useWizardOpening } from './useWizardOpening';

/** Holds the wizard's form, from its first opening on: before that it would only hold up the start. */
export const WizardForm = ({ opening }: { opening: number }) => {
  useWizardOpening(opening);
  return null;
};

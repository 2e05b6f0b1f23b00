type SignOutStep = () => Promise<unknown>;

const steps = new Set<SignOutStep>();

/**
 * Adds a step that a sign-out runs at its start, side by side with the others.
 * Each may fail on its own, and none holds the sign-out up for long. Returns the function that takes it out.
 */
export const registerSignOutStep = (step: SignOutStep) => {
  steps.add(step);
  return () => {
    steps.delete(step);
  };
};

export const getSignOutSteps = () => [...steps];

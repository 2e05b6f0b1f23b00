type SessionEndStep = () => Promise<unknown>;

const steps = new Set<SessionEndStep>();

/**
 * Adds a step that runs whenever a session ends, whoever ended it, side by side with the others.
 * Each may fail on its own, and none holds the end up for long. Returns the function that takes it out.
 */
export const registerSessionEndStep = (step: SessionEndStep) => {
  steps.add(step);
  return () => {
    steps.delete(step);
  };
};

export const getSessionEndSteps = () => [...steps];

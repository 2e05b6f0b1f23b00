const keptAsIs = ['OSTRELL', 'RN'];

/** "EXP_NEW_AUTH_FLOW" is the user property "OSTRELL Experiment - New Auth Flow". */
export const convertExperimentToggleToFriendlyName = (toggleName: string) => {
  const words = toggleName
    .split('_')
    .slice(1)
    .map((word) =>
      keptAsIs.includes(word) ? word : word.charAt(0).toUpperCase() + word.slice(1).toLowerCase(),
    );
  return `OSTRELL Experiment - ${words.join(' ') || 'Unknown'}`;
};

/** Lets everybody write to every seller until the premium membership can be bought. */
export const usePremiumFeatureModalOpener = (_listing?: object) => ({
  shouldShowPremiumFeatureModal: async () => false,
  openPremiumFeatureModal: () => {},
});

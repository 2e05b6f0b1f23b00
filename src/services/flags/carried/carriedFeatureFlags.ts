/** The flag service knows these too. Whoever comes to need one moves it to `FeatureFlags`. */
export const carriedFeatureFlags = {
  AdFlowDepositSliderEnabled: 'FEAT_AD_FLOW_DEPOSIT_SLIDER_ENABLED_RN',
  StatisticsEnabled: 'FEAT_STATISTICS_ENABLED_RN',
  MainAttributeMultipleFilter: 'FEAT_MAIN_ATTRIBUTE_MULTIPLE_FILTER_ENABLED_RN',
  EnableRegistrationPerLitter: 'FEAT_REGISTRATION_PER_LITTER_ENABLED_RN',
  AppleIdTokenEnabled: 'FEAT_APPLE_ID_TOKEN_ENABLED',
} as const;

export const Experiments = { NewAuthFlow: 'EXP_NEW_AUTH_FLOW' } as const;
export type Experiments = (typeof Experiments)[keyof typeof Experiments];

export const ExperimentVariantName = { Control: 'control', Variant: 'variant' } as const;
export type ExperimentVariantName = (typeof ExperimentVariantName)[keyof typeof ExperimentVariantName];

export const BreederProfileAction = {
  Close: 'close',
  Reopen: 'reopen',
} as const;
export type BreederProfileAction = (typeof BreederProfileAction)[keyof typeof BreederProfileAction];

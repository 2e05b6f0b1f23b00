export const GenerationType = {
  P: 'p',
  F1: 'f1',
  F2: 'f2',
  F3: 'f3',
  F4: 'f4',
  F1B: 'f1B',
  F1BB: 'f1BB',
  F2B: 'f2B',
  Multigen: 'multigen',
} as const;
export type GenerationType = (typeof GenerationType)[keyof typeof GenerationType];

/** Layout points. */
export const spacing = {
  'spacing-0': 0,
  'spacing-50': 2,
  'spacing-100': 4,
  'spacing-200': 8,
  'spacing-250': 12,
  'spacing-300': 16,
  'spacing-350': 20,
  'spacing-400': 24,
  'spacing-500': 32,
  'spacing-600': 40,
  'spacing-700': 48,
  'spacing-800': 56,
  'spacing-900': 64,
  'spacing-1000': 80,
} as const;

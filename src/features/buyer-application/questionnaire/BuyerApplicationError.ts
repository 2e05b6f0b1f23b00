/**
 * Thrown while a step's schema is built, for a control without a rule.
 */
export class BuyerApplicationError extends Error {
  name = 'BuyerApplicationError';
}

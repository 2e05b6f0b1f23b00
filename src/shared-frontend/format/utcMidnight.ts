/** A birthday travels as midnight UTC of its day, so that it is the same day everywhere. */
export const toUtcMidnightISO = (date: Date): string =>
  new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate())).toISOString();

export const fromUtcMidnightISO = (text: string): Date => {
  const instant = new Date(text);
  return new Date(instant.getUTCFullYear(), instant.getUTCMonth(), instant.getUTCDate());
};

/** A calendar day is kept as midnight UTC, so that it is the same day everywhere. */
export const toUtcMidnight = (date: Date): Date =>
  new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));

/** The day's beginning on this phone, as pickers and formats read it. */
export const fromUtcMidnight = (day: Date): Date =>
  new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate());

export const fromUtcMidnightISO = (text: string): Date => fromUtcMidnight(new Date(text));

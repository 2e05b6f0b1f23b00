import { toUtcMidnight } from '../utcMidnight';

export const toUtcMidnightISO = (date: Date): string => toUtcMidnight(date).toISOString();

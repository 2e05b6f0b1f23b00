import { crashReports } from '@/platform/crashReports';
import { logger } from '@/services/logger/logger';

const reported = new Set<string>();

/** Tells of an error that took only a part of the screen along. Once: whoever scrolls draws the part again and again. */
export const reportCaught = (error: unknown, part: string) => {
  if (reported.has(part)) return;
  reported.add(part);
  logger.recordError(error, 'PartNotDrawn', { part });
  crashReports.report(error);
};

import { exists } from '@/translations/i18n';

/** "NotAPet" as "Not a pet". */
const inWords = (name: string) => name.replace(/(?<!^)[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);

/** The reasons that the server offers. One that is newer than the app has no text yet, but a name that can be read. */
export const makeReportReasonOptions = (reasons: readonly string[], keyOf: (reason: string) => string) =>
  reasons.map((reason) => {
    const key = keyOf(reason);
    return { key, value: reason, label: exists(key) ? undefined : inWords(reason) };
  });

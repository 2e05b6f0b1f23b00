import { Config } from '@/config/Config';
import { sendEmail } from '@/services/links/sendEmail';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { t } from '@/translations/i18n';

const GAP = `\n${' '.repeat(8)}\r\n${' '.repeat(8)}\r\n${' '.repeat(8)}`;

/** Opens the mail to the operator, ready to be sent. Rejects when no mail app did. */
export const sendFeedback = async (message: string, user?: MinimalUserFragment | null) => {
  const sender = t('appStoreRatingFeedback:message.default', {
    name: user?.generalInformations?.firstName ?? '',
    lastName: user?.generalInformations?.lastName ?? '',
    email: user?.contactDetails?.email ?? '',
  });
  const isOpened = await sendEmail({
    to: Config.APP_FEEDBACK_EMAIL || '',
    subject: t('appStoreRatingFeedback:header'),
    body: `${sender}${GAP}${message || t('appStoreRatingFeedback:message.empty')}`,
  });
  if (!isOpened) throw new Error('No mail app opened');
};

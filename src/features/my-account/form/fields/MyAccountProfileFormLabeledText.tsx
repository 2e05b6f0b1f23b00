/*
 * Shows a value that can't be edited under its caption.
 */
import { View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';

type Props = {
  /**
   * A key of the string table, translated on drawing, unlike the description.
   */
  label: string;
  /** Data, such as a phone number: shown as it is. */
  description: string;
};

export const MyAccountProfileFormLabeledText = ({ label, description }: Props) => (
  <View>
    <TextPStandard className="text-content-secondary">{t(label)}</TextPStandard>
    <TextH6SemiBold>{description}</TextH6SemiBold>
  </View>
);

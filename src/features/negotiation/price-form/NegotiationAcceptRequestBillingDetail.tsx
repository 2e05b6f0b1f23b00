import { View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { t } from '@/translations/i18n';

/** `name` is a string-table key. */
export const NegotiationAcceptRequestBillingDetail = ({ name, value }: { name: string; value: string }) => (
  <View className="flex-row justify-between gap-300">
    <TextH6SemiBold className="shrink">{t(name)}</TextH6SemiBold>
    <TextH6SemiBold>{value}</TextH6SemiBold>
  </View>
);

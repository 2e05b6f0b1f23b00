import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '@/translations/i18n';
import { BaseIcon } from './icon/BaseIcon';
import { TextPStandard } from './text/TextPStandard';

type Props = { message?: string; style?: StyleProp<ViewStyle> };

/** The notice in place of an empty result. */
export const NotFound = ({ message = t('common:emptyResults'), style }: Props) => (
  <View className="size-full items-center justify-center px-300" style={style}>
    <BaseIcon svg name="EmptyBox" />
    <TextPStandard className="mb-[60px] text-center">{message}</TextPStandard>
  </View>
);

import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

type Props = {
  placeholder: string;
  selection?: string;
  onSelectionPress: () => void;
  /** Without it the choice can only be changed. */
  onClearPress?: () => void;
};

/** A filter that is chosen on a screen of its own: what it is, what is chosen, and the way there or out of it. */
export const Selection = ({ placeholder, selection, onSelectionPress, onClearPress }: Props) => {
  const clear = selection ? onClearPress : undefined;
  return (
    <View className="min-h-[40px] flex-row items-center gap-200">
      <TouchableOpacity
        role="button"
        aria-label={selection ? `${placeholder}, ${selection}` : placeholder}
        className="min-h-[40px] flex-1 justify-center"
        onPress={onSelectionPress}
      >
        <TextH6SemiBold>{placeholder}</TextH6SemiBold>
        {selection ? (
          <TextPStandard numberOfLines={3} className="text-brand">
            {selection}
          </TextPStandard>
        ) : null}
      </TouchableOpacity>
      <TouchableOpacity
        role="button"
        aria-label={clear && `${t('common:clear')} ${placeholder}`}
        // The arrow does what the row does: one stop is enough for screen readers.
        aria-hidden={!clear}
        tabIndex={clear ? 0 : -1}
        hitSlop={20}
        onPress={clear ?? onSelectionPress}
      >
        <BaseIcon name={clear ? 'Close' : 'ArrowRight'} style={{ fontSize: 16, color: colors['grey-500'] }} />
      </TouchableOpacity>
    </View>
  );
};

/*
 * Puts a warning line with an icon under a checkbox; the text is visible whether or not the box is
 * ticked.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CheckboxField } from '@/mobile-ui-library/form/CheckboxField';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';

/**
 * `style` is left out because the bottom padding is fixed here, so that the gap alone separates
 * box and warning.
 */
type Props = Omit<ComponentProps<typeof CheckboxField>, 'style'> & { warningText: string };

export const MyAccountCheckboxWithWarning = ({ warningText, ...props }: Props) => (
  <View className="gap-100">
    <CheckboxField {...props} style={{ paddingBottom: 0 }} />
    <View className="flex-row gap-200">
      <BaseIcon name="Warning" style={{ fontSize: 16, color: colors['orange-500'] }} />
      <TextPCaption className="flex-1 text-orange-500">{warningText}</TextPCaption>
    </View>
  </View>
);

/*
 * Shows a block of explanation made of a heading, a paragraph and a tip with an icon, none of
 * which touches the form.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { FieldInfo } from '../MyAccountProfileFormField';

/**
 * The parts are independent: a key that is missing leaves its part out, and the gap closes. Title
 * and description are trimmed after translation, so blanks around the stored text don't show.
 */
export const MyAccountProfileFormInfoText = ({ info: { title, description, tip } }: { info: FieldInfo }) => (
  <View className="gap-100">
    {title && <TextH6SemiBold role="heading">{t(title).trim()}</TextH6SemiBold>}
    {description && <TextPStandard>{t(description).trim()}</TextPStandard>}
    {tip && (
      <View className="flex-row gap-200">
        <BaseIcon name="Tooltip" style={{ fontSize: 16, color: colors['color-content-secondary'] }} />
        <TextPCaption className="flex-1 text-content-secondary">{t(tip)}</TextPCaption>
      </View>
    )}
  </View>
);

import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { VerificationAction, VerificationRow, VerificationState } from './verificationRows';

const icons: Record<VerificationState, { name: string; color: string }> = {
  Pending: { name: 'Pending', color: colors['orange-500'] },
  NotProvided: { name: 'QuestionMark', color: colors['grey-500'] },
  Success: { name: 'Accept', color: colors['teal-500'] },
  Error: { name: 'NotVerified', color: colors['red-500'] },
};

type Props = { row: VerificationRow; onPress: (action: VerificationAction) => void };

const say = (key: string) => t(`myAccount:profile.${key}`);

export const MyAccountProfileVerificationStatusBox = ({ row, onPress }: Props) => {
  const { state, title, value, text, action, actionText = 'change' } = row;
  const { name, color } = icons[state];
  return (
    <View className="flex-row items-center gap-250 border-border-secondary border-t py-250">
      <BaseIcon name={name} style={{ fontSize: 24, color }} />
      <View className="flex-1">
        <TextH6SemiBold>{say(title)}</TextH6SemiBold>
        <TextPStandard className="text-content-secondary">{text ? say(text) : value}</TextPStandard>
      </View>
      {action && (
        <TouchableOpacity
          role="button"
          aria-label={`${say(actionText)}: ${say(title)}`}
          onPress={() => onPress(action)}
        >
          <TextH6SemiBold className="text-action-primary">{say(actionText)}</TextH6SemiBold>
        </TouchableOpacity>
      )}
    </View>
  );
};

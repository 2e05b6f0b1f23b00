import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { joinClasses } from '@/mobile-ui-library/theme/joinClasses';
import { colors } from '@/mobile-ui-library/theme/theme';

const defaultIcons = { information: 'Tips', instruction: 'Edit' };

type Props = {
  text: string;
  variant?: keyof typeof defaultIcons;
  iconName?: string;
  className?: string;
};

/** A hint in a dashed blue box. */
export const FormStepTip = ({
  text,
  variant = 'information',
  iconName = defaultIcons[variant],
  className,
}: Props) => (
  <View
    className={joinClasses(
      'flex-row gap-250 rounded-[8px] border border-blue-500 border-dashed bg-blue-100 p-250',
      className,
    )}
  >
    <BaseIcon name={iconName} style={{ fontSize: 24, color: colors['blue-500'] }} />
    <TextPStandard className="flex-1">{text}</TextPStandard>
  </View>
);

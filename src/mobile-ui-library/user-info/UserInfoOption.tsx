import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextH6SemiBold } from '../text/TextH6SemiBold';
import { TextPStandard } from '../text/TextPStandard';
import { type ColorName, colors } from '../theme/theme';

type Props = {
  icon?: ReactNode;
  title: string;
  description: string;
  onChange?: () => void;
  borderColor: ColorName;
  isChosen?: boolean;
};

export const UserInfoOption = ({ icon, title, description, onChange, borderColor, isChosen }: Props) => (
  <TouchableOpacity
    role="radio"
    aria-checked={isChosen}
    aria-label={title}
    accessibilityValue={{ text: description }}
    className="flex-row items-center gap-300 rounded-[8px] border bg-surface-primary p-300"
    style={{ borderColor: colors[borderColor] }}
    onPress={onChange}
  >
    {icon}
    <View className="flex-1 gap-50">
      <TextH6SemiBold>{title}</TextH6SemiBold>
      <TextPStandard className="text-content-secondary">{description}</TextPStandard>
    </View>
  </TouchableOpacity>
);

import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { joinClasses } from '@/mobile-ui-library/theme/joinClasses';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

const looks = {
  accept: { icon: 'Phone', className: 'bg-green-500' },
  decline: { icon: 'Phone', className: 'bg-red-700' },
  hangUp: { icon: 'Phone', className: 'bg-red-700' },
  camera: { icon: 'Video', className: 'bg-white-15' },
  microphone: { icon: 'Microphone', className: 'bg-white-15' },
  switchCamera: { icon: 'Refresh', className: 'bg-white-15' },
};

/** The icon font has none. */
const MicrophoneIcon = ({ color }: { color: string }) => (
  <Svg width={24} height={24} viewBox="0 0 256 256" fill={color}>
    <Path d="M128 180a52 52 0 0 0 52-52V68a52 52 0 0 0-104 0v60a52 52 0 0 0 52 52Z" />
    <Path
      fill="none"
      stroke={color}
      strokeWidth={22}
      strokeLinecap="round"
      d="M212 128a84 84 0 0 1-168 0M128 212v28"
    />
  </Svg>
);

type Props = {
  kind: keyof typeof looks;
  isLarge?: boolean;
  /** Camera or microphone, when this person has turned it off. */
  isOff?: boolean;
  onPress: () => void;
};

export const CallButton = ({ kind, isLarge = false, isOff = false, onPress }: Props) => {
  const { icon, className } = looks[kind];
  const color = colors[isOff ? 'black' : 'white'];
  const isEnding = kind === 'decline' || kind === 'hangUp';
  return (
    <TouchableOpacity
      role="button"
      aria-label={t(`videoCall:panel.${kind}`)}
      aria-pressed={isOff}
      onPress={onPress}
      className={joinClasses(
        'items-center justify-center rounded-full',
        isLarge ? 'size-[72px]' : 'size-[64px]',
        className,
        isOff && 'bg-white',
      )}
    >
      <View style={isEnding && { transform: [{ rotate: '135deg' }] }}>
        {icon === 'Microphone' ? (
          <MicrophoneIcon color={color} />
        ) : (
          <BaseIcon name={icon} style={{ fontSize: 24, color }} />
        )}
      </View>
    </TouchableOpacity>
  );
};

import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

type Props = {
  snapToPreviousImage: () => void;
  snapToNextImage: () => void;
  hasMultipleItems: boolean;
  showLeftArrow?: boolean;
  showRightArrow?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  leftArrowStyle?: StyleProp<ViewStyle>;
  rightArrowStyle?: StyleProp<ViewStyle>;
};

// The slide between the two keeps its taps.
const touchArea = { top: 50, bottom: 50, left: 0, right: 25 };

/** One back, one forward, over the slides. Touches beside the two go through. */
export const SliderArrows = ({
  snapToPreviousImage,
  snapToNextImage,
  hasMultipleItems,
  showLeftArrow = true,
  showRightArrow = true,
  buttonStyle,
  iconStyle,
  leftArrowStyle,
  rightArrowStyle,
}: Props) => {
  if (!hasMultipleItems) return null;
  const arrows = [
    {
      label: 'common:previousPage',
      turn: {},
      isShown: showLeftArrow,
      onPress: snapToPreviousImage,
      style: [{ left: 16 }, buttonStyle, leftArrowStyle],
    },
    {
      label: 'common:nextPage',
      // The font's own arrow to the right is a bare point.
      turn: { transform: [{ scaleX: -1 }] },
      isShown: showRightArrow,
      onPress: snapToNextImage,
      style: [{ right: 16 }, buttonStyle, rightArrowStyle],
    },
  ];
  return (
    <View pointerEvents="box-none" className="absolute inset-0 z-10 justify-center">
      {arrows.map(
        ({ label, turn, isShown, onPress, style }) =>
          isShown && (
            <TouchableOpacity
              key={label}
              role="button"
              aria-label={t(label)}
              hitSlop={touchArea}
              onPress={onPress}
              className="absolute size-[32px] items-center justify-center rounded-full bg-white"
              style={style}
            >
              <BaseIcon
                name="ArrowLeft"
                style={[{ fontSize: 16, color: colors['color-action-primary'] }, turn, iconStyle]}
              />
            </TouchableOpacity>
          ),
      )}
    </View>
  );
};

/*
 * Draws a rounded card with an icon above a short rich text. Whether `onPress` is given decides if
 * it acts as a button, and `isWide` picks the larger text and wider side padding.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { Text } from '@/mobile-ui-library/text/Text';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { RichText } from '@/translations/RichText';

type Props = {
  /** A drawing. */
  name: string;
  /**
   * A key of the string table, not finished text; its `b` tags are drawn with `Bold`.
   */
  textKey: string;
  /** Has the row for itself. */
  isWide?: boolean;
  /**
   * Lets the parent size the card, as the wizard step does with `flex: 1` to share a row equally.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Without it the card says something and does nothing. */
  onPress?: () => void;
};

const Bold = ({ children }: { children?: React.ReactNode }) => (
  <TextPCaptionSemiBold className="text-blue-500">{children}</TextPCaptionSemiBold>
);

/**
 * Role and `disabled` both follow from `onPress`, so a card without a handler isn't announced as a
 * button.
 */
export const ValueCard = ({ name, textKey, isWide = false, style, testID, onPress }: Props) => (
  <TouchableOpacity
    role={onPress ? 'button' : undefined}
    disabled={!onPress}
    testID={testID}
    className="items-center gap-100 rounded-[8px] bg-blue-100 px-100 py-250"
    style={style}
    onPress={onPress}
  >
    <BaseIcon svg name={name} />
    <Text
      variant={isWide ? 'p-standard' : 'p-caption'}
      className={`text-center text-blue-500 ${isWide ? 'px-400' : ''}`}
    >
      <RichText i18nKey={textKey} components={{ b: Bold }} />
    </Text>
  </TouchableOpacity>
);

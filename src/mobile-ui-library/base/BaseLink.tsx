import type { StyleProp, TextStyle } from 'react-native';
import type { TextProps } from '../text/Text';
import { TextH6SemiBold } from '../text/TextH6SemiBold';
import { joinClasses } from '../theme/joinClasses';

type Props = TextProps & { text?: string | null; customStyles?: StyleProp<TextStyle> };

/** The padding widens what a finger finds; the margin takes its room back. */
export const BaseLink = ({ text, customStyles, style, className, children, ...props }: Props) => (
  <TextH6SemiBold
    role="link"
    {...props}
    className={joinClasses('-my-[14px] py-[14px] text-green-500', className)}
    style={[customStyles, style]}
  >
    {text ?? children}
  </TextH6SemiBold>
);

import type { StyleProp, TextStyle } from 'react-native';
import { twMerge } from 'tailwind-merge';
import type { TextProps } from '../text/Text';
import { TextH6SemiBold } from '../text/TextH6SemiBold';

type Props = TextProps & { text?: string | null; customStyles?: StyleProp<TextStyle> };

export const BaseLink = ({ text, customStyles, style, className, children, ...props }: Props) => (
  <TextH6SemiBold
    role="link"
    {...props}
    className={twMerge('text-green-500', className)}
    style={[customStyles, style]}
  >
    {text ?? children}
  </TextH6SemiBold>
);

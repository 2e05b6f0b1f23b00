/*
 * Draws one box of a code, holding either its symbol or a blinking cursor.
 */
import { View } from 'react-native';
import { Text } from '../text/Text';
import { TextH2PalmBig } from '../text/TextH2PalmBig';
import { joinClasses } from '../theme/joinClasses';
import { BlinkingCursor } from './BlinkingCursor';

/**
 * `isFocused` wins over `symbol`: a focused cell shows the cursor alone. Without a symbol the text
 * is empty, but the box keeps its fixed height. The error colours only the border.
 */
type Props = { symbol?: string; isFocused: boolean; hasError: boolean; isLarge?: boolean };

export const CodeCell = ({ symbol, isFocused, hasError, isLarge = false }: Props) => (
  <View
    className={joinClasses(
      'flex-1 items-center justify-center rounded-[8px] border',
      isLarge ? 'mx-[6px] h-[56px]' : 'mx-100 h-[40px]',
      hasError ? 'border-red-500' : 'border-grey-300',
    )}
  >
    {isFocused ? (
      <BlinkingCursor />
    ) : isLarge ? (
      <TextH2PalmBig>{symbol}</TextH2PalmBig>
    ) : (
      <Text variant="p-standard" className="text-center leading-[18px] text-grey-700">
        {symbol}
      </Text>
    )}
  </View>
);

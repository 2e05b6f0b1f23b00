import { View } from 'react-native';
import { Text } from '../text/Text';
import { BlinkingCursor } from './BlinkingCursor';

type Props = { symbol?: string; isFocused: boolean; hasError: boolean };

export const CodeCell = ({ symbol, isFocused, hasError }: Props) => (
  <View
    className={`mx-100 h-[40px] flex-1 items-center justify-center rounded-[8px] border ${hasError ? 'border-red-500' : 'border-grey-300'}`}
  >
    {isFocused ? (
      <BlinkingCursor />
    ) : (
      <Text variant="p-standard" className="text-center leading-[18px] text-grey-700">
        {symbol}
      </Text>
    )}
  </View>
);

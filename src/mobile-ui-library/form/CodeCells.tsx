import { type ReactNode, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { CodeCell } from './CodeCell';

type Props = {
  code: string;
  cellCount: number;
  isFocused: boolean;
  hasError: boolean;
  /** For a short code that has the screen to itself. */
  isLarge?: boolean;
  /** A press on a cell takes the code back to there. */
  onCutBack: (code: string) => void;
  /** The input that the keyboard and pasting reach. It lies over the cells. */
  children: ReactNode;
};

export const CodeCells = ({
  code,
  cellCount,
  isFocused,
  hasError,
  isLarge = false,
  onCutBack,
  children,
}: Props) => {
  const [width, setWidth] = useState(0);
  const cutBack = (event: GestureResponderEvent) => {
    const cell = Math.max(Math.floor((event.nativeEvent.locationX / width) * cellCount), 0);
    if (cell < code.length) onCutBack(code.slice(0, cell));
    return false; // the touch stays the input's
  };
  return (
    <View
      className="w-full"
      style={{ maxWidth: cellCount * (isLarge ? 68 : 48) }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponderCapture={cutBack}
    >
      <View className="flex-row" aria-hidden>
        {Array.from({ length: cellCount }, (_, index) => index).map((index) => (
          <CodeCell
            key={index}
            symbol={code[index]}
            isFocused={isFocused && index === code.length}
            hasError={hasError}
            isLarge={isLarge}
          />
        ))}
      </View>
      {children}
    </View>
  );
};

import { createContext, type ReactNode, use, useId } from 'react';
import { Platform, Pressable, View } from 'react-native';
import { joinClasses } from './theme/joinClasses';

type Choice = { value: string; onValueChange: (value: string) => void };

const ChoiceContext = createContext<Choice>({ value: '', onValueChange: () => {} });

/** Holds radio buttons, of which one at most is chosen. */
export const RadioGroup = ({
  value,
  onValueChange,
  className,
  children,
}: Choice & { className?: string; children: ReactNode }) => (
  <ChoiceContext value={{ value, onValueChange }}>
    <View role="radiogroup" className={className}>
      {children}
    </View>
  </ChoiceContext>
);

type ItemProps = {
  value: string;
  /** Draws the label. It carries `nativeID`, so that button and label are read out together. */
  renderLabel: (props: { nativeID: string }) => ReactNode;
  labelPosition?: 'start' | 'end';
  className?: string;
  testID?: string;
};

/** A whole row to press. */
export const RadioGroupItem = ({
  value,
  renderLabel,
  labelPosition = 'end',
  className,
  testID,
}: ItemProps) => {
  const nativeID = useId();
  const choice = use(ChoiceContext);
  const isChosen = choice.value === value;
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      // A phone reads the label inside anyway.
      aria-labelledby={Platform.OS === 'web' ? nativeID : undefined}
      testID={testID}
      className={joinClasses(
        'w-full items-center justify-between gap-200 active:opacity-50',
        labelPosition === 'start' ? 'flex-row' : 'flex-row-reverse',
        className,
      )}
      onPress={() => choice.onValueChange(value)}
    >
      <View className="flex-1">{renderLabel({ nativeID })}</View>
      <View
        className={joinClasses(
          'size-[24px] items-center justify-center rounded-full border-2 border-grey-300 bg-surface-primary',
          isChosen && 'border-green-500',
        )}
      >
        {isChosen && <View className="size-[12px] rounded-full bg-green-500" />}
      </View>
    </Pressable>
  );
};

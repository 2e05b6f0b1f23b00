import { View } from 'react-native';

type Props = { isActive?: boolean; hasError?: boolean };

/** The border of every form control, drawn over its own thin one, so that nothing moves when it grows thicker. */
export const ControlBorder = ({ isActive, hasError }: Props) => {
  const look = hasError
    ? 'border-2 border-red-500'
    : isActive
      ? 'border-2 border-grey-500'
      : 'border border-grey-300';
  return <View pointerEvents="none" className={`absolute -inset-[1px] rounded-[8px] ${look}`} />;
};

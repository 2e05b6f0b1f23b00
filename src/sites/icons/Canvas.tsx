import type { ReactNode } from 'react';
import Svg from 'react-native-svg';
import type { DrawingProps } from './Drawing';

type Props = DrawingProps & {
  viewBox: string;
  children: ReactNode;
  /** The height when no size is asked for. */
  naturalHeight?: number;
  /** The colour when none is asked for. */
  ownColor?: string;
};

/** The root of every drawing. Parts without a colour of their own take the given one; one side sets both. */
export const Canvas = ({
  width,
  height,
  color,
  fill,
  style,
  viewBox,
  children,
  naturalHeight,
  ownColor,
}: Props) => {
  const [, , boxWidth = 1, boxHeight = 1] = viewBox.split(' ').map(Number);
  const ratio = boxWidth / boxHeight;
  const usualHeight = naturalHeight ?? boxHeight;
  return (
    <Svg
      aria-hidden
      viewBox={viewBox}
      width={width ?? (typeof height === 'number' ? height : usualHeight) * ratio}
      height={height ?? (typeof width === 'number' ? width / ratio : usualHeight)}
      fill={fill ?? color ?? ownColor}
      style={[style]}
    >
      {children}
    </Svg>
  );
};

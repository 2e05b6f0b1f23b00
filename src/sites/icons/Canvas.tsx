import type { ReactNode } from 'react';
import Svg from 'react-native-svg';
import type { DrawingProps } from './Drawing';

type Props = DrawingProps & { viewBox: string; children: ReactNode };

/** The root of every drawing. Parts without a colour of their own take the given one; one side sets both. */
export const Canvas = ({ width, height, color, fill = color, style, viewBox, children }: Props) => {
  const [, , naturalWidth = 1, naturalHeight = 1] = viewBox.split(' ').map(Number);
  const ratio = naturalWidth / naturalHeight;
  return (
    <Svg
      viewBox={viewBox}
      width={width ?? (typeof height === 'number' ? height * ratio : naturalWidth)}
      height={height ?? (typeof width === 'number' ? width / ratio : naturalHeight)}
      fill={fill}
      style={[style]}
    >
      {children}
    </Svg>
  );
};

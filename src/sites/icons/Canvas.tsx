import type { ReactNode } from 'react';
import Svg from 'react-native-svg';
import type { DrawingProps } from './Drawing';

type Props = DrawingProps & { viewBox: string; children: ReactNode };

/** The root of every drawing, which takes what its place in a screen asks for: size, colour, margins. */
export const Canvas = ({ width, height, style, viewBox, ...props }: Props) => {
  const [, , naturalWidth = 1, naturalHeight = 1] = viewBox.split(' ').map(Number);
  const ratio = naturalWidth / naturalHeight;
  return (
    <Svg
      {...props}
      viewBox={viewBox}
      width={width ?? (typeof height === 'number' ? height * ratio : naturalWidth)}
      height={height ?? (typeof width === 'number' ? width / ratio : naturalHeight)}
      style={[style]}
    />
  );
};

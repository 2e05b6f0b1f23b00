import type { ReactNode } from 'react';
import Svg from 'react-native-svg';
import type { DrawingProps } from './Drawing';

type Props = DrawingProps & { viewBox: string; children: ReactNode };

/** The root of every drawing, which takes what its place in a screen asks for: size, colour, margins. */
export const Canvas = ({ style, ...props }: Props) => <Svg {...props} style={[style]} />;

import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

export type Drawing = ComponentType<SvgProps>;

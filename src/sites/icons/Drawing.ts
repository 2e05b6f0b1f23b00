/*
 * Defines the optional size, colour and style props of a drawing, and its component type.
 */
import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export type DrawingProps = {
  width?: number | string;
  height?: number | string;
  color?: ColorValue;
  fill?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

export type Drawing = ComponentType<DrawingProps>;

import type { ReactNode } from 'react';
import type { KeyboardAvoidingViewProps } from 'react-native';

type Props = Omit<KeyboardAvoidingViewProps, 'children'> & { children?: ReactNode };

/** Screens mark here what the keyboard may cover. The window around the app already makes the room. */
export const BaseKeyboardAvoidingView = ({ children }: Props) => children;

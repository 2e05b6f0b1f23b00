import type { ReactNode } from 'react';
import { RequiredMark } from './RequiredMark';
import { Text } from './text/Text';
import { joinClasses } from './theme/joinClasses';

type Props = {
  /** "inline" stands beside a checkbox or radio button. */
  variant?: 'field' | 'inline';
  disabled?: boolean;
  required?: boolean;
  nativeID?: string;
  testID?: string;
  className?: string;
  children?: ReactNode;
};

export const Label = ({ variant = 'field', disabled, required, className, children, ...props }: Props) => (
  <Text
    {...props}
    className={joinClasses(
      variant === 'field' ? 'font-content-h6-semi-bold' : 'font-content-p-standard',
      disabled ? 'text-content-tertiary' : 'text-content-primary',
      className,
    )}
  >
    {children}
    {required && <RequiredMark testID="label-required-indicator" />}
  </Text>
);

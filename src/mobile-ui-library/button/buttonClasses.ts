export type ButtonVariant =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'ghost-primary'
  | 'ghost-danger'
  | 'inverted'
  | 'danger'
  | 'payments'
  | 'ghost-payments';

export type ButtonSize = 'small' | 'medium' | 'large' | 'xLarge';

type VariantClasses = { rest: string; pressed: string; text: string; disabled: string };

const FILLED_DISABLED = 'bg-action-disabled border-transparent';

export const VARIANT_CLASS: Record<ButtonVariant, VariantClasses> = {
  primary: {
    rest: 'bg-action-primary border-action-primary',
    pressed: 'active:bg-action-primary-pressed active:border-action-primary-pressed',
    text: 'text-content-invert',
    disabled: FILLED_DISABLED,
  },
  secondary: {
    rest: 'bg-action-secondary border-action-secondary',
    pressed: 'active:bg-action-secondary-pressed active:border-action-secondary-pressed',
    text: 'text-content-primary',
    disabled: FILLED_DISABLED,
  },
  tertiary: {
    rest: 'bg-action-tertiary border-action-primary',
    pressed: 'active:bg-action-tertiary-pressed active:border-action-primary-pressed',
    text: 'text-action-primary',
    disabled: FILLED_DISABLED,
  },
  'ghost-primary': {
    rest: 'bg-transparent border-transparent',
    pressed: 'active:bg-action-tertiary-pressed active:border-action-tertiary-pressed',
    text: 'text-action-primary',
    disabled: '',
  },
  'ghost-danger': {
    rest: 'bg-transparent border-transparent',
    pressed: '',
    text: 'text-error-dark',
    disabled: '',
  },
  inverted: {
    rest: 'bg-surface-primary border-surface-primary',
    pressed: 'active:bg-action-tertiary-pressed active:border-action-tertiary-pressed',
    text: 'text-content-primary',
    disabled: FILLED_DISABLED,
  },
  danger: {
    rest: 'bg-error-light border-error-light',
    pressed: 'active:bg-error-dark active:border-error-dark',
    text: 'text-error-dark',
    disabled: FILLED_DISABLED,
  },
  payments: {
    rest: 'bg-action-payments border-action-payments',
    pressed: 'active:bg-action-payments-pressed active:border-action-payments-pressed',
    text: 'text-content-invert',
    disabled: FILLED_DISABLED,
  },
  'ghost-payments': {
    rest: 'bg-transparent border-transparent',
    pressed: 'active:bg-info-light',
    text: 'text-action-payments',
    disabled: '',
  },
};

/** Variants whose text changes colour while pressed. */
export const PRESSED_TEXT_CLASS: Partial<Record<ButtonVariant, string>> = {
  secondary: 'text-content-invert',
  tertiary: 'text-action-primary-pressed',
  'ghost-primary': 'text-action-primary-pressed',
  'ghost-danger': 'text-error-light',
  danger: 'text-error-light',
};

export const ICON_SIZE: Record<ButtonSize, number> = { small: 24, medium: 24, large: 24, xLarge: 40 };

export const SIZE_CLASS: Record<ButtonSize, { box: string; iconBox: string; iconOnly: string }> = {
  small: {
    box: 'py-100 px-250 rounded-[17px] min-h-[34px] gap-200',
    iconBox: 'w-[24px] h-[24px]',
    iconOnly: 'w-[34px] h-[34px] rounded-[17px]',
  },
  medium: {
    box: 'py-200 px-300 rounded-[20px] min-h-[40px] gap-200',
    iconBox: 'w-[24px] h-[24px]',
    iconOnly: 'w-[40px] h-[40px] rounded-[20px]',
  },
  large: {
    box: 'py-250 px-300 rounded-[24px] min-h-[48px] gap-250',
    iconBox: 'w-[24px] h-[24px]',
    iconOnly: 'w-[48px] h-[48px] rounded-[24px]',
  },
  xLarge: {
    box: 'py-250 px-400 rounded-[32px] min-h-[64px] gap-300',
    iconBox: 'w-[40px] h-[40px]',
    iconOnly: 'w-[64px] h-[64px] rounded-[32px]',
  },
};

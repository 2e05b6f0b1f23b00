import { useEffect, useEffectEvent } from 'react';
import type { FormContract } from './FormContract';

type Options = Pick<FormContract, 'name' | 'register' | 'unregister'>;

/** Makes a name known to the form while its field is shown, for values that no native input holds. */
export const useRegisterFormField = ({ name, register, unregister }: Options) =>
  useRegistration(register && unregister ? { name, register, unregister } : { name });

type Registration = Options & {
  /** Runs after each registration, to give the field its first value. */
  onRegister?: () => void;
  /** Registers anew when it changes. */
  firstValue?: unknown;
};

export const useRegistration = ({ name, register, unregister, onRegister, firstValue }: Registration) => {
  // Forms hand over new functions at every drawing; only another name or first value registers anew.
  const enter = useEffectEvent((field: string) => {
    register?.(field);
    onRegister?.();
  });
  const leave = useEffectEvent((field: string) => unregister?.(field));
  useEffect(() => {
    enter(name);
    return () => leave(name);
  }, [name, firstValue]);
};

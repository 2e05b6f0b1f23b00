/*
 * Sets up the one form that the sign-up steps share. Its values may be partial while someone is
 * still typing, and the resolver checks them against the input part of the registration schema and
 * yields a full input.
 */
import type { AnySchema } from 'yup';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { RegisterUserInput } from '@/shared-common/schema.generated';
import { RegisterUserSchema } from '@/shared-common/validation/registerUserSchemas';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { withoutOtherTypes } from './withoutOtherTypes';

type Values = Partial<RegisterUserInput>;

// All steps share the form, and each type of account has fields that the others don't show.
const resolver = validationResolverFactory<Values, unknown, RegisterUserInput>(
  schemaBuilder.reach(RegisterUserSchema, 'input') as AnySchema,
  withoutOtherTypes,
);

/**
 * Validates at each change; a failed submit leaves the focus where it is.
 */
export const useSignupForm = () =>
  useForm<Values, unknown, RegisterUserInput>({ resolver, mode: 'onChange', shouldFocusError: false });

export type SignupForm = ReturnType<typeof useSignupForm>;

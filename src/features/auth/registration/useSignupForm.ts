import type { AnySchema } from 'yup';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { RegisterUserInput } from '@/shared-common/schema.generated';
import { RegisterUserSchema } from '@/shared-common/validation/registerUserSchemas';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';

type Values = Partial<RegisterUserInput>;

const resolver = validationResolverFactory<Values, unknown, RegisterUserInput>(
  schemaBuilder.reach(RegisterUserSchema, 'input') as AnySchema,
);

export const useSignupForm = () =>
  useForm<Values, unknown, RegisterUserInput>({ resolver, mode: 'onChange', shouldFocusError: false });

export type SignupForm = ReturnType<typeof useSignupForm>;

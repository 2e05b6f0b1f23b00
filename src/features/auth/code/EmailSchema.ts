import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string } = schemaBuilder;

export const EmailSchema = object({ email: string().label('E-mail').email().required() });
export type EmailValues = { email: string };

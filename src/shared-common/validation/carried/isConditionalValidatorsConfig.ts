import type { SchemaConfig } from '@/shared-common/validation/SchemaConfig';

export const isConditionalValidatorsConfig = (config: SchemaConfig | undefined): boolean =>
  config?.inputType === 'validators';

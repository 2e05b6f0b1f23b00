export { UserIntentTypeEnum } from '@/shared-common/schema.generated';

export { UserRole } from '@/shared-common/schema.generated';

export { MarketerPetSearchSort } from '@/shared-common/schema.generated';

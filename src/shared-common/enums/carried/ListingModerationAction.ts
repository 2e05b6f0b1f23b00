export { ListingModerationAction } from '@/shared-common/schema.generated';

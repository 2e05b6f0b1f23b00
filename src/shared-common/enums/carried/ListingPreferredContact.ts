export { ListingPreferredContact } from '@/shared-common/schema.generated';

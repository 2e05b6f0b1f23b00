export { KcLicenseStatus as BreederKcLicenseStatus } from '@/shared-common/schema.generated';

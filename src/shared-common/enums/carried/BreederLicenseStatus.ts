export { LicenseStatus as BreederLicenseStatus } from '@/shared-common/schema.generated';

import type { GetMyContactInformationQuery } from '../payByPin.generated';

/** What the payment needn't ask for any more. Only the first phone number counts. */
export const readContactInformation = (known: GetMyContactInformationQuery['getMyContactInformation']) => {
  const [phone] = known?.phoneNumbers ?? [];
  return {
    hasAddress: Boolean(known?.address),
    hasPhoneNumber: Boolean(phone?.number && phone.countryCode),
  };
};

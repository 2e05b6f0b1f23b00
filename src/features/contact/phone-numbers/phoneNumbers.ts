import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { PreferredContactMethod } from '@/shared-common/schema.generated';
import type { Translate } from '@/translations/i18n';
import type { GetUserBreederContactDetailsQuery } from '../contact.generated';

export type ContactDetails = NonNullable<GetUserBreederContactDetailsQuery['getUserBreederContactDetails']>;
export type PhoneRecord = NonNullable<ContactDetails['phoneNumbers']>[number];
export type PhoneNumberData = Partial<Pick<PhoneRecord, 'number' | 'countryCode' | 'extension'>>;

export const filterPhoneNumbers = (phoneNumbers?: readonly PhoneRecord[] | null): PhoneRecord[] =>
  (phoneNumbers ?? []).filter(({ number }) => number);

/** Ten digits as North America writes them; anything else stays as it was typed. */
export const formatNanpPhoneNumber = (text: string): string => {
  const [, area, exchange, line] = /^(\d{3})(\d{3})(\d{4})$/.exec(text.replace(/\D/g, '')) ?? [];
  return line ? `${area}-${exchange}-${line}` : text;
};

type DisplayOptions = PhoneNumberData & {
  displayConfig: Pick<MarketplaceConfig['phoneNumberDisplayConfig'], 'format'>;
};

export const formatPhoneNumberForDisplay = ({
  number,
  countryCode,
  extension,
  displayConfig: { format },
}: DisplayOptions): string => {
  if (!number) return '';
  const isNanp = format === PhoneNumberDisplayFormat.NanpFormat;
  const parts = isNanp ? [formatNanpPhoneNumber(number)] : [countryCode, number];
  return [...parts, extension && `#${extension}`].filter(Boolean).join(' ');
};

export const getContactActions = (method?: PreferredContactMethod | null): PreferredContactMethod[] => {
  if (!method) return [];
  return method === PreferredContactMethod.TextAndCall
    ? [PreferredContactMethod.Text, PreferredContactMethod.Call]
    : [method];
};

/** Sellers type these. What would begin a prepared text, dial codes or another parameter is left out. */
const plain = (text?: string | null) => (text ?? '').replace(/[?&#*;,%]/g, '');

export const getActionHref = (
  action: PreferredContactMethod,
  { countryCode, number, extension }: PhoneNumberData,
): string => {
  const dialled = plain(countryCode) + plain(number);
  if (action === PreferredContactMethod.Text) return `sms:${dialled}`;
  const ext = plain(extension);
  return `tel:${dialled}${ext && `;ext=${ext}`}`;
};

export const getActionIcon = (action: PreferredContactMethod) =>
  action === PreferredContactMethod.Text ? 'Sms' : 'Phone';

type ActionText = { type: PreferredContactMethod; isTextOnly: boolean; t: Translate };

export const getActionText = ({ type, isTextOnly, t }: ActionText): string => {
  if (type !== PreferredContactMethod.Text) return t('phoneNumber:modal.action.call');
  return t(isTextOnly ? 'phoneNumber:modal.action.textOnly' : 'phoneNumber:modal.action.text');
};

export const shouldShowAvailability = (
  details?: Pick<ContactDetails, 'availability' | 'notAvailableOnSundays'> | null,
): boolean => Boolean(details?.availability) || details?.notAvailableOnSundays === true;

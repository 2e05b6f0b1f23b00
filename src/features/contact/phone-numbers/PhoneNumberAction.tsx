/*
 * Draws one button for a contact method and, when pressed, opens the link built from the phone
 * number for that method.
 */
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { openLink } from '@/services/links/openLink';
import type { PreferredContactMethod } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import { getActionHref, getActionIcon, getActionText, type PhoneNumberData } from './phoneNumbers';

/**
 * isTextOnly affects only the wording of the button, not its icon or link.
 */
type Props = { type: PreferredContactMethod; isTextOnly: boolean; phoneNumberData: PhoneNumberData };

export const PhoneNumberAction = ({ type, isTextOnly, phoneNumberData }: Props) => (
  <Button
    variant="tertiary"
    className="w-[48%]"
    icon={({ color, size }) => <BaseIcon name={getActionIcon(type)} style={{ color, fontSize: size }} />}
    onPress={() => openLink(getActionHref(type, phoneNumberData), { errorName: 'PhoneNumberActionError' })}
  >
    {getActionText({ type, isTextOnly, t })}
  </Button>
);

import type { MinimalUserFragment } from '@/services/user/user.generated';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import {
  type MyAccountProfileFormField,
  MyAccountProfileFormFieldRenderAs as RenderAs,
} from '../../form/MyAccountProfileFormField';
import { isSelfServiceBreeder } from './accountKinds';

type State = {
  marketplace: MarketplaceConfig;
  user: MinimalUserFragment;
  /** The user has asked for the row of a second number. */
  isSecondaryRevealed: boolean;
};

export const hasSecondaryNumber = (user: MinimalUserFragment) =>
  Boolean(user.contactDetails?.secondaryPhoneNumber?.number);

export const getFields = ({ marketplace, user, isSecondaryRevealed }: State): MyAccountProfileFormField[] => {
  const canHaveSecondary = marketplace.showSecondaryPhoneNumberInMyAccount;
  const showsSecondary = isSecondaryRevealed || (canHaveSecondary && hasSecondaryNumber(user));
  const showsMethods = marketplace.showPreferredContactMethodInMyAccount;
  const showsAvailability = marketplace.showUserAvailabilityInMyAccount;
  // Whoever looks after the account alone may only take the mark back.
  const canChooseCalls = !isSelfServiceBreeder(user) || user.contactDetails?.phoneCallsOnly === true;
  return [
    { name: 'phoneNumber', renderAs: RenderAs.PhoneNumber, disabled: true },
    {
      name: 'preferredContactMethod',
      renderAs: RenderAs.PreferredContactMethod,
      label: 'myAccount:profile.preferredContactMethod.title',
      hidden: !showsMethods,
    },
    {
      name: 'secondaryPhoneNumber.addPhoneNumberLink',
      renderAs: RenderAs.SecondaryPhoneNumberLink,
      hidden: !canHaveSecondary || showsSecondary,
    },
    {
      name: 'secondaryPhoneNumber',
      renderAs: RenderAs.PhoneNumber,
      hidden: !showsSecondary,
      canBeDeleted: hasSecondaryNumber(user),
    },
    {
      name: 'secondaryContactMethod',
      renderAs: RenderAs.PreferredContactMethod,
      label: 'myAccount:profile.preferredContactMethod.title',
      hidden: !showsSecondary || !showsMethods,
    },
    {
      name: 'availability',
      placeholder: 'myAccount:profile.availability',
      description: 'myAccount:profile.availabilityDescription',
      hidden: !showsAvailability,
    },
    {
      name: 'notAvailableOnSundays',
      renderAs: RenderAs.Checkbox,
      label: 'myAccount:profile.notAvailableOnSundays',
      hidden: !showsAvailability,
    },
    {
      name: 'phoneCallsOnly',
      renderAs: RenderAs.CheckboxWithHelperText,
      label: 'myAccount:profile.doNotContactViaEmailOrChat',
      helperText: 'myAccount:profile.doNotContactViaEmailOrChatHelperText',
      hidden: !marketplace.showDoNotContactViaEmailOrChatInMyAccount || !canChooseCalls,
    },
    {
      name: 'location',
      renderAs: RenderAs.GooglePlaces,
      placeholder: 'myAccount:profile.locationPlaceholder',
      description: 'myAccount:profile.yourAddressWontBeShared',
    },
    {
      name: 'email',
      renderAs: RenderAs.Email,
      placeholder: 'myAccount:profile.emailPlaceholder',
      description: 'myAccount:profile.emailDescription',
    },
  ];
};

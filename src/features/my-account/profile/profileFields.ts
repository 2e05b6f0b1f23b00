/*
 * Describes the fields of the profile form as data, in a fixed order, for the form component to
 * render. The marketplace's settings decide whether the website and transport fields are hidden,
 * and `areMediaExpected` marks the media field as loading. Labels and placeholders are translation
 * keys, not finished texts.
 */
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { UploadType } from '@/shared-common/schema.generated';
import {
  USER_ABOUT_MAX_CHARS_LIMIT,
  USER_ABOUT_MIN_CHARS_LIMIT,
} from '@/shared-common/validation/UserAboutSchema';
import {
  type MyAccountProfileFormField,
  MyAccountProfileFormFieldRenderAs as RenderAs,
} from '../form/MyAccountProfileFormField';

/**
 * The names match the keys of `ProfileValues`. A hidden field stays in the list with `hidden` set,
 * while `toProfileTexts` leaves its value out by the same setting, so the two have to agree.
 */
export const getFields = (
  { breederDirectory }: MarketplaceConfig,
  areMediaExpected: boolean,
): MyAccountProfileFormField[] => [
  {
    name: 'media',
    isLoading: areMediaExpected,
    renderAs: RenderAs.UploadBreederMedia,
    uploadType: UploadType.BreederMedia,
    info: {
      title: 'myAccount:profile.breederProfile.mediaTitle',
      description: 'myAccount:profile.breederProfile.mediaDescription',
      tip: 'myAccount:profile.breederProfile.mediaInformationTip',
    },
  },
  { name: 'profileName', placeholder: 'myAccount:profile.profileNamePlaceholder' },
  {
    name: 'about',
    renderAs: RenderAs.Text,
    label: 'myAccount:profile.breederProfileAboutTitle',
    counter: { minCharLimit: USER_ABOUT_MIN_CHARS_LIMIT, maxCharLimit: USER_ABOUT_MAX_CHARS_LIMIT },
  },
  {
    name: 'website',
    hidden: !breederDirectory.showWebsiteField,
    placeholder: 'myAccount:profile.website',
    description: 'myAccount:profile.websiteDescription',
  },
  {
    name: 'showPhoneNumber',
    renderAs: RenderAs.Checkbox,
    label: 'myAccount:profile.showOnProfileLabel',
  },
  {
    name: 'isTransportAllowed',
    renderAs: RenderAs.Checkbox,
    hidden: !breederDirectory.showTransportAllowedField,
    label: 'myAccount:profile.isTransportAllowedLabel',
  },
];

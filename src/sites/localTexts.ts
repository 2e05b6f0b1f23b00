import { replaceTexts, type SiteTexts } from '@/translations/makeTextTable';

type Place = {
  /** As it stands after "in". */
  country: string;
  /** A postcode of the country, as an example. */
  postcode: string;
  /** What its regions are called, the larger ones first. */
  regions: [string, string];
  /** With whom dogs are registered, as people call it. */
  kennelClub: string;
  price: (amount: string) => string;
};

/** The shared texts speak of the United Kingdom: this is what they say of another country. */
export const localTexts = (place: Place, others?: SiteTexts): SiteTexts => {
  const { country, postcode, regions, kennelClub, price } = place;
  const prices = {
    petPriceTooSmall: `Each pet in litter needs a minimum price of ${price('{{min}}')}`,
    priceTooSmall: `Pets need a minimum price of ${price('{{min}}')}`,
  };
  const microchip = { dogsMicrochipRequired: 'All dogs must be microchipped by the age of eight weeks' };
  const tooYoung =
    'Animal welfare organisations strongly advise against separating a pet from its mother before the age of {{numberOfWeeks}} weeks old.\n\n<b>We suggest you wait {{days}} more day(s) and complete rehoming on or after {{recommendedDate}}.</b>';
  const tooYoungForms = {
    subheading: tooYoung,
    subheading_one: tooYoung,
    subheading_other: tooYoung,
  };
  const waitForCollection = {
    buyer: {
      tooltipDescription:
        "Animal welfare organisations' guidelines: Don't collect pets before 8 weeks. It's best for their health and well-being.",
    },
  };
  return replaceTexts<SiteTexts>(
    {
      accountTypes: {
        KcLicensedBreeder: { title: 'Kennel Club member' },
        Rescue: {
          description: `This is for registered charities and rescue centres in ${country}. A valid Charity ID is required.`,
        },
      },
      addListing: {
        pleaseEnterYourAddress: `Please enter your full postcode, e.g. ${postcode}, and select an option`,
      },
      categoriesInfo: {
        categoryAttributes: {
          registered: 'Registered with',
          kennel: `${kennelClub} Registration`,
          kennelRegistered: `${kennelClub} registered by collection date`,
          kennelRegistration: `${kennelClub} Registration`,
        },
      },
      categoriesSeo: { default: `Adverts in ${country}` },
      common: { under: `under ${price('{{maxPrice}}')}` },
      filters: { location: { adminRegion1: regions[0], adminRegion2: regions[1] } },
      listingDetails: {
        attributes: { kennelRegistered: `${kennelClub} registered by collection` },
      },
      listings: {
        supportAndPrivacy: {
          kcLicensedBreeder: 'Kennel Club breeders',
          kennelRegistered: `${kennelClub} registered dogs`,
          licensedBreeder: 'Licensed breeders',
          registered: 'Registered cats',
        },
      },
      maintenance: {
        description: `We are working on improving the search experience on the site. After the update is complete you will be able to search locations all over ${country}. Thank you so much for your patience while we work on improving the site!`,
      },
      myAccount: {
        profile: {
          kcLicenseNotProvided: 'Kennel Club membership not verified',
          kcLicenseNotVerified: 'Kennel Club membership not verified',
          kcLicensePhotoLabel: 'Upload a proof of your Kennel Club membership',
          kcLicenseRejected: 'Kennel Club membership invalid',
          kcLicenseVerified: 'Kennel Club membership verified',
        },
      },
      negotiation: {
        balancePaymentConfirmed: { header: waitForCollection },
        paymentConfirmed: {
          header: waitForCollection,
          actions: { petUnderAge: { modal: { ...tooYoungForms, petContext: tooYoungForms } } },
        },
      },
      petPayment: { bankDetails: { branchCode: 'Bank code' } },
      seoDescription: {
        search: 'Find {{numberOfAds}} {{title}} on Brindlewick to {{listingType}} {{category}} near you.',
        default: `Find pets and accessories in ${country} on Brindlewick.`,
      },
      server: {
        field: { ...prices, ...microchip },
        petPayment: { invalidBankAccountRoutingNumber: 'Please check your bank code.' },
      },
      validation: {
        field: {
          ...prices,
          ...microchip,
          incorrectLocation: `Please make sure to enter a postcode in ${country}. Others are not accepted.`,
          invalidPostcode: `Check the format (eg. ${postcode})`,
        },
      },
    },
    others,
  );
};

/*
 * Makes the site's texts from two arguments to `localTexts`: a few local facts, such as the
 * country and sample postcode, and a tree of wordings that speak of ZIP codes, yards and
 * apartments.
 */
import { localTexts } from '@/sites/localTexts';

export const texts = localTexts(
  {
    country: 'the US',
    postcode: '12207',
    regions: ['State', 'County'],
    kennelClub: 'AKC',
    // The first dollar sign is literal. The amount is not rounded or grouped: 1500 gives $1500 and
    // 9.5 gives $9.5.
    price: (amount) => `$${amount}`,
  },
  {
    addListing: {
      pleaseEnterYourAddress: 'Please enter your address or ZIP code, e.g. 12207, and select an option',
    },
    buyerApplicationQuestionnaire: {
      livingEnvironment: {
        answers: {
          descriptions: { flatWithoutGarden: 'No yard or balcony' },
          flatWithoutGarden: 'Apartment',
          flatWithBalcony: 'Apartment with balcony',
          flatWithSharedGarden: 'House/\u200bapartment with shared yard',
          flatWithPrivateGarden: 'House/\u200bapartment with private yard',
        },
      },
      catEnvironment: {
        answers: { descriptions: { limitedOutdoor: 'House/\u200bapartment with enclosed yard' } },
      },
    },
    myAccount: { profile: { locationPlaceholder: 'Type your address or ZIP code' } },
    petInsurance: { placeholder: { ownerPostcode: 'ZIP code' } },
    petPayment: { bankDetails: { branchCode: 'Routing number' } },
    server: {
      field: { invalidPostcode: 'Please enter a valid ZIP code.' },
      listing: { incorrectLocation: 'Sorry, but the ZIP code is incorrect or not supported.' },
      petPayment: { invalidBankAccountRoutingNumber: 'Please check your routing number.' },
    },
    validation: {
      field: {
        incorrectLocation: 'Please make sure to enter a US ZIP code. Only US ZIP codes are accepted.',
        locationRequired: 'Please enter your <b>address or ZIP code</b> and choose it from the list',
      },
    },
  },
);

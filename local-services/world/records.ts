import type {
  GetListingSavedSearchResult,
  Listing,
  Membership,
  MyIdVerification,
  Pet,
  PetParent,
  ReviewWithImage,
  User,
  UserStatus,
} from '@/shared-common/schema.generated';
import type { BankDetails, PaymentAccount } from '../reservations/records';

/** A person with what only the service knows of them. `user` holds the fields of the own account too. */
export type Account = {
  user: User;
  password?: string;
  status: UserStatus;
  /** Access tokens of earlier generations are refused. */
  tokenGeneration: number;
  identity?: MyIdVerification;
  paymentPin?: string;
  hasBuyerMembership?: boolean;
  /** A seller's subscription. */
  membership?: Membership;
  /** What the buyer answered the last time. */
  application?: { listingId?: string; userQuestionnaire: { question: string; answer: string }[] };
  paymentAccount?: PaymentAccount;
  bankDetails?: BankDetails;
  favouriteListings: Set<string>;
  favouritePets: Set<string>;
  savedSearches: GetListingSavedSearchResult[];
  petParents: PetParent[];
  reviews: (Omit<ReviewWithImage, 'reviewer'> & { reviewerId: string })[];
  /** Times at which this person looked at a seller's phone number. */
  phoneReveals: number[];
};

type Computed =
  'user' | 'isFavorite' | 'displayDescription' | 'searchLocationDistance' | 'isUserIdentityVerified';

/** An advert with its pets. What depends on the seller, the reader or the search is worked out when asked for. */
export type Advert = {
  listing: Omit<Listing, Computed>;
  pets: Pet[];
  sellerId: string;
};

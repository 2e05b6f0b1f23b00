import type { Drawing } from './Drawing';
import { ChatImage } from './drawings/ChatImage';
import { Circle } from './drawings/Circle';
import { Ellipsis } from './drawings/Ellipsis';
import { EmptyBox } from './drawings/EmptyBox';
import { FindImage } from './drawings/FindImage';
import { IdVerifiedBadgeFull } from './drawings/IdVerifiedBadgeFull';
import { MoneyIsSafeImage } from './drawings/MoneyIsSafeImage';
import { OpportunityImage } from './drawings/OpportunityImage';
import { SmallLogo } from './drawings/SmallLogo';
import { WelcomeImage } from './drawings/WelcomeImage';
import { Placeholder } from './Placeholder';

/** By name, each as a function, so that a drawing's code runs when it is first shown. */
export const sharedDrawings = {
  Apple: () => Placeholder,
  AppleBlack: () => Placeholder,
  IconBigLeft: () => Placeholder,
  BlockedIcon: () => Placeholder,
  BuyerApplication: () => Placeholder,
  ChatImage: () => ChatImage,
  Circle: () => Circle,
  ConfirmCollectionImage: () => Placeholder,
  Ellipsis: () => Ellipsis,
  EmailLock: () => Placeholder,
  EmptyBox: () => EmptyBox,
  Facebook: () => Placeholder,
  FacebookCircle: () => Placeholder,
  Feedback: () => Placeholder,
  FindImage: () => FindImage,
  ForgotPassword: () => Placeholder,
  GoogleCol: () => Placeholder,
  IdCard: () => Placeholder,
  IdVerifiedBadge: () => Placeholder,
  IdVerifiedBadgeFull: () => IdVerifiedBadgeFull,
  Messages: () => Placeholder,
  Individual: () => Placeholder,
  Rescue: () => Placeholder,
  Breeder: () => Placeholder,
  Company: () => Placeholder,
  FindAPet: () => Placeholder,
  HomeAPet: () => Placeholder,
  StudService: () => Placeholder,
  MoneyIsSafeImage: () => MoneyIsSafeImage,
  OpportunityImage: () => OpportunityImage,
  WelfareLogo: () => Placeholder,
  PhoneNumberVerificationStep1: () => Placeholder,
  PhoneNumberVerificationStep2: () => Placeholder,
  PhoneNumberVerificationStep3: () => Placeholder,
  PickUpDateImage: () => Placeholder,
  RemoveIcon: () => Placeholder,
  RotateLeft: () => Placeholder,
  Stars: () => Placeholder,
  Tooltip: () => Placeholder,
  WelcomeImage: () => WelcomeImage,
  smallLogo: () => SmallLogo,
  Maintenance: () => Placeholder,
  KYCVerification: () => Placeholder,
  Female: () => Placeholder,
  Male: () => Placeholder,
  Premium: () => Placeholder,
  Play: () => Placeholder,
  Reply: () => Placeholder,
  MoneyColor: () => Placeholder,
  HeartColor: () => Placeholder,
  PoundColor: () => Placeholder,
  UmbrellaColor: () => Placeholder,
  Delivery: () => Placeholder,
} satisfies Record<string, () => Drawing>;

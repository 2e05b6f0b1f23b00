/*
 * Maps the name of each shared drawing to a function that returns its component. A caller looks up
 * a name, calls the function and gets the component itself, not a rendered element, which it then
 * renders with its own props. Adding a drawing takes both an import and an entry: an import alone
 * leaves the name out of the map. The satisfies check at the end makes sure every entry returns a
 * Drawing, yet keeps the exact names in the map's type, so code that uses the type can reject an
 * unknown name.
 */
import type { Drawing } from './Drawing';
import { AgriaLogo } from './drawings/AgriaLogo';
import { Apple } from './drawings/Apple';
import { AppleBlack } from './drawings/AppleBlack';
import { BlockedIcon } from './drawings/BlockedIcon';
import { Breeder } from './drawings/Breeder';
import { BuyerApplication } from './drawings/BuyerApplication';
import { ChatImage } from './drawings/ChatImage';
import { Circle } from './drawings/Circle';
import { Company } from './drawings/Company';
import { ConfirmCollectionImage } from './drawings/ConfirmCollectionImage';
import { Delivery } from './drawings/Delivery';
import { DollarColor } from './drawings/DollarColor';
import { Ellipsis } from './drawings/Ellipsis';
import { EmailLock } from './drawings/EmailLock';
import { EmptyBox } from './drawings/EmptyBox';
import { EuroColor } from './drawings/EuroColor';
import { Facebook } from './drawings/Facebook';
import { FacebookCircle } from './drawings/FacebookCircle';
import { Feedback } from './drawings/Feedback';
import { Female } from './drawings/Female';
import { FindAPet } from './drawings/FindAPet';
import { FindImage } from './drawings/FindImage';
import { ForgotPassword } from './drawings/ForgotPassword';
import { GoogleCol } from './drawings/GoogleCol';
import { HeartColor } from './drawings/HeartColor';
import { HomeAPet } from './drawings/HomeAPet';
import { IconBigLeft } from './drawings/IconBigLeft';
import { IdCard } from './drawings/IdCard';
import { IdVerifiedBadge } from './drawings/IdVerifiedBadge';
import { IdVerifiedBadgeFull } from './drawings/IdVerifiedBadgeFull';
import { Individual } from './drawings/Individual';
import { KYCVerification } from './drawings/KYCVerification';
import { Maintenance } from './drawings/Maintenance';
import { Male } from './drawings/Male';
import { Messages } from './drawings/Messages';
import { MoneyColor } from './drawings/MoneyColor';
import { MoneyIsSafeImage } from './drawings/MoneyIsSafeImage';
import { OpportunityImage } from './drawings/OpportunityImage';
import { PhoneNumberVerificationStep1 } from './drawings/PhoneNumberVerificationStep1';
import { PhoneNumberVerificationStep2 } from './drawings/PhoneNumberVerificationStep2';
import { PhoneNumberVerificationStep3 } from './drawings/PhoneNumberVerificationStep3';
import { PickUpDateImage } from './drawings/PickUpDateImage';
import { Play } from './drawings/Play';
import { PoundColor } from './drawings/PoundColor';
import { Premium } from './drawings/Premium';
import { RemoveIcon } from './drawings/RemoveIcon';
import { Reply } from './drawings/Reply';
import { Rescue } from './drawings/Rescue';
import { RotateLeft } from './drawings/RotateLeft';
import { Stars } from './drawings/Stars';
import { StudService } from './drawings/StudService';
import { Tooltip } from './drawings/Tooltip';
import { UmbrellaColor } from './drawings/UmbrellaColor';
import { WelcomeImage } from './drawings/WelcomeImage';
import { WelfareLogo } from './drawings/WelfareLogo';

/** By name, each as a function, so that a drawing's code runs when it is first shown. */
export const sharedDrawings = {
  // Each key is written out and becomes the public name, so renaming a component does not rename
  // its entry, while renaming a key changes what callers must ask for. Order has no effect on a
  // lookup, but a name may appear just once, since TypeScript rejects a repeated key in an object
  // literal.
  AgriaLogo: () => AgriaLogo,
  Apple: () => Apple,
  AppleBlack: () => AppleBlack,
  IconBigLeft: () => IconBigLeft,
  BlockedIcon: () => BlockedIcon,
  BuyerApplication: () => BuyerApplication,
  ChatImage: () => ChatImage,
  // This is the drawing imported above, not the Circle shape from react-native-svg that the
  // drawings themselves use.
  Circle: () => Circle,
  ConfirmCollectionImage: () => ConfirmCollectionImage,
  Ellipsis: () => Ellipsis,
  EmailLock: () => EmailLock,
  EmptyBox: () => EmptyBox,
  Facebook: () => Facebook,
  FacebookCircle: () => FacebookCircle,
  Feedback: () => Feedback,
  FindImage: () => FindImage,
  ForgotPassword: () => ForgotPassword,
  GoogleCol: () => GoogleCol,
  IdCard: () => IdCard,
  IdVerifiedBadge: () => IdVerifiedBadge,
  IdVerifiedBadgeFull: () => IdVerifiedBadgeFull,
  Messages: () => Messages,
  Individual: () => Individual,
  // Rescue, StudService and WelcomeImage all place the DogHead part, so a change to that part
  // alters all three entries.
  Rescue: () => Rescue,
  Breeder: () => Breeder,
  Company: () => Company,
  FindAPet: () => FindAPet,
  HomeAPet: () => HomeAPet,
  StudService: () => StudService,
  MoneyIsSafeImage: () => MoneyIsSafeImage,
  OpportunityImage: () => OpportunityImage,
  WelfareLogo: () => WelfareLogo,
  PhoneNumberVerificationStep1: () => PhoneNumberVerificationStep1,
  PhoneNumberVerificationStep2: () => PhoneNumberVerificationStep2,
  PhoneNumberVerificationStep3: () => PhoneNumberVerificationStep3,
  PickUpDateImage: () => PickUpDateImage,
  RemoveIcon: () => RemoveIcon,
  RotateLeft: () => RotateLeft,
  Stars: () => Stars,
  Tooltip: () => Tooltip,
  WelcomeImage: () => WelcomeImage,
  Maintenance: () => Maintenance,
  KYCVerification: () => KYCVerification,
  Female: () => Female,
  Male: () => Male,
  Premium: () => Premium,
  Play: () => Play,
  Reply: () => Reply,
  MoneyColor: () => MoneyColor,
  HeartColor: () => HeartColor,
  // PoundColor and UmbrellaColor share one layout, a 40-unit disc with 256-unit art scaled to 24,
  // so they line up when shown side by side at the same size.
  PoundColor: () => PoundColor,
  DollarColor: () => DollarColor,
  EuroColor: () => EuroColor,
  UmbrellaColor: () => UmbrellaColor,
  // An entry that returned something other than a Drawing would fail to compile at the satisfies
  // check below, not at the place where it is shown.
  Delivery: () => Delivery,
} satisfies Record<string, () => Drawing>;

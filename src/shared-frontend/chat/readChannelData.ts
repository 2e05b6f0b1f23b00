import type {
  ChannelNegotiationData,
  ChatChannelCustomData,
  ChatChannelListing,
  ChatChannelPet,
  ChatMoney,
} from '@/shared-common/ChatChannelCustomData';
import { type Read, readFlag, readList, readNumber, readRecord, readText } from '@/shared-common/readers';

type Reservation = NonNullable<ChannelNegotiationData['details']>;

/** One of a set of words. Whoever asks for it expects that the services know more of them than this version. */
const readWord = <TWord extends string>(value: unknown) => readText(value) as TWord | undefined;

const readMoney = readRecord<ChatMoney>({ value: readNumber, currency: readText }, ['value']);

const readPet = readRecord<ChatChannelPet>({
  id: readText,
  name: readText,
  gender: readText,
  price: readMoney,
  depositAmount: readMoney,
});

const readListing = readRecord<ChatChannelListing>({
  id: readText,
  slug: readText,
  title: readText,
  userId: readText,
  status: readWord,
  category: readText,
  type: readText,
  breed: readText,
  dateOfBirth: readText,
  price: readMoney,
  hidePrice: readFlag,
  depositAmount: readMoney,
  numberOfMales: readNumber,
  numberOfFemales: readNumber,
  city: readText,
});

const readNegotiation = readRecord<ChannelNegotiationData>({
  startedAt: readText,
  initiatedBy: readWord,
  details: readRecord<Reservation>(
    {
      status: readWord,
      metadata: readRecord<NonNullable<Reservation['metadata']>>({
        amount: readNumber,
        depositAmount: readNumber,
        petPaymentId: readText,
        petPaymentStatus: readWord,
      }),
    },
    ['status'],
  ),
});

/** What a conversation or a call says of its subject. */
export const readChannelData: Read<ChatChannelCustomData> = readRecord<ChatChannelCustomData>({
  id: readText,
  customType: readWord,
  name: readText,
  image: readText,
  frozen: readFlag,
  listing: readListing,
  pet: readPet,
  pets: readList(readPet),
  price: readMoney,
  negotiation: readNegotiation,
  payByPinPurchasedByUserId: readText,
});

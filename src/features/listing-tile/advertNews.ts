import { equal } from '@wry/equality';
import { isRecord } from '@/shared-common/filters/isRecord';

/** What sellers change while people look at their advert. */
const facts = ['status', 'petStatus'];
const information = ['title', 'price', 'hidePrice'];

const pick = (names: string[], record: unknown) =>
  isRecord(record)
    ? Object.fromEntries(names.filter((name) => name in record).map((name) => [name, record[name]]))
    : {};

type Advert = { generalInformation?: object | null };

/** The advert as the latest record of it has it, or the very same object when that holds nothing new. */
export const takeOverNews = <TAdvert extends Advert>(advert: TAdvert, latest: Advert): TAdvert => {
  const current = {
    ...advert,
    ...pick(facts, latest),
    generalInformation: { ...advert.generalInformation, ...pick(information, latest.generalInformation) },
  };
  return equal(current, advert) ? advert : current;
};

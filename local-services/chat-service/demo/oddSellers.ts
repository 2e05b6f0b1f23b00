import { UserTypeEnum } from '@/shared-common/schema.generated';
import { makeAccount } from '../../demo-data/makeAccount';
import { phoneNumber } from '../../demo-data/phoneNumbers';
import { townsOf } from '../../demo-data/towns';
import { nowIn, siteOf, type World } from '../../world/World';

/** People who put a layout to the test: one without a picture, one with a very long name. */
export const addOddSellers = (world: World) => {
  const site = siteOf(world);
  const [town] = townsOf(site);
  if (!town) throw new Error(`${site} has no towns`);
  const addSeller = (name: string, index: number) => {
    const account = makeAccount({
      email: `${name}@demo.example`,
      type: UserTypeEnum.Individual,
      town,
      now: nowIn(world),
      phone: phoneNumber(site, index),
    });
    world.accounts.set(account.user.id, account);
    return account.user;
  };
  const [plain, long] = [addSeller('nopicture', 90), addSeller('longname', 91)];
  plain.profileImage = null;
  const profileName = 'Wolfeschlegelsteinhausen-Bergerdorff & Sons';
  long.generalInformations = { ...long.generalInformations, profileName };
  return { plain: plain.id, long: long.id };
};

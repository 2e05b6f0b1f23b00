import { View } from 'react-native';
import { t } from '@/translations/i18n';
import type { FormContract } from '../form/FormContract';
import { useRegistration } from '../form/useRegisterFormField';
import { BaseIcon } from '../icon/BaseIcon';
import { UserInfoOption } from './UserInfoOption';

type Props = Pick<FormContract, 'name' | 'register' | 'watch' | 'setValue'> & {
  /** Its values are the choices. */
  userInfo: Record<string, string> | readonly string[];
  makeTitle: (value: string) => string;
  makeDescription: (value: string) => string;
};

type IconSize = { width?: number; height?: number };
const INTENT_SIZE = { width: 72, height: 72 };

const icons: Record<string, { name: string } & IconSize> = {
  Breeder: { name: 'Breeder' },
  CompanyFree: { name: 'Company' },
  Individual: { name: 'Individual' },
  Rescue: { name: 'Rescue' },
  FindAPet: { name: 'FindAPet', ...INTENT_SIZE },
  HomeAPet: { name: 'HomeAPet', ...INTENT_SIZE },
  StudService: { name: 'StudService', ...INTENT_SIZE },
};

/** The choice of an account type, or of what a new user came for. Nothing is chosen at first. */
export const UserInfoSelector = ({
  name,
  register,
  watch,
  setValue,
  userInfo,
  makeTitle,
  makeDescription,
}: Props) => {
  useRegistration({ name, register, onRegister: () => setValue(name, '') });
  const chosen = watch(name);
  return (
    <View role="radiogroup" className="gap-200">
      {Object.values(userInfo)
        .filter(Boolean)
        .map((value) => {
          const icon = icons[value];
          return (
            <UserInfoOption
              key={value}
              icon={icon && <BaseIcon svg {...icon} />}
              title={t(makeTitle(value))}
              description={t(makeDescription(value))}
              isChosen={value === chosen}
              borderColor={value === chosen ? 'green-500' : 'grey-100'}
              onChange={() => setValue(name, value)}
            />
          );
        })}
    </View>
  );
};

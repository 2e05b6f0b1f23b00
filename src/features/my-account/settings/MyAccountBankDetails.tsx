import { useNavigation } from '@react-navigation/native';
import { Button } from '@/mobile-ui-library/button/Button';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { MyAccountProfileBox } from './MyAccountProfileBox';

/** The way to the account to which buyers' payments go. */
export const MyAccountBankDetails = () => {
  const navigation = useNavigation();
  return (
    <MyAccountProfileBox headerText={t('myAccount:menuLinks.bankDetails')}>
      <Button
        size="large"
        className="min-w-[50%] self-start"
        onPress={() => navigation.navigate(MY_ACCOUNT_ROUTE.EditBankDetails)}
      >
        {t('common:edit')}
      </Button>
    </MyAccountProfileBox>
  );
};

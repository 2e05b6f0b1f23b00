import { useNavigation } from '@react-navigation/native';
import { useNavigationOptions } from '@/navigation/useNavigationOptions';
import { withLogic } from '@/navigation/withLogic';
import { KycVerificationDescription } from './KycVerificationDescription';
import { useKycVerificationScreenLogic } from './useKycVerificationScreenLogic';

type Props = ReturnType<typeof useKycVerificationScreenLogic>;

const KycVerificationView = ({ loading, action }: Props) => {
  useNavigationOptions({ backButton: 'regular' });
  const navigation = useNavigation();
  return (
    <KycVerificationDescription
      loading={loading}
      actionDisabled={loading}
      onActionPress={action}
      onCancelPress={() => navigation.goBack()}
    />
  );
};

export const KycVerificationScreen = withLogic(useKycVerificationScreenLogic, KycVerificationView);

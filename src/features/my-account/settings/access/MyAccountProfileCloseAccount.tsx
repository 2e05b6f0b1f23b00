import { useState } from 'react';
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import { MyAccountProfileBox } from '../MyAccountProfileBox';
import { useMyAccountProfileCloseAccount } from './useMyAccountProfileCloseAccount';

/** Ends the account for good. Folded away, so that nobody comes upon it by chance. */
export const MyAccountProfileCloseAccount = ({ onOpen }: { onOpen: () => void }) => {
  const [isAsking, setIsAsking] = useState(false);
  const hide = () => setIsAsking(false);
  const { closeMyAccount, loading } = useMyAccountProfileCloseAccount({ hide });
  const title = t('myAccount:profile.closeAccountTitle');
  const description = <TextPStandard>{t('myAccount:profile.closeAccountDescription').trim()}</TextPStandard>;
  const label = t('myAccount:profile.closeAccountButton');
  return (
    <MyAccountProfileBox headerText={title} expanded={false} onOpen={onOpen}>
      <View className="gap-300">
        {description}
        <Button
          size="large"
          variant="danger"
          className="min-w-[50%] self-start"
          onPress={() => setIsAsking(true)}
        >
          {label}
        </Button>
      </View>
      <BaseModal
        visible={isAsking}
        title={title}
        onEscape={hide}
        footer={
          <View className="flex-row flex-wrap gap-200 px-300 pt-400">
            <Button variant="tertiary" className="min-w-[140px] flex-1 px-200" onPress={hide}>
              {t('common:cancel')}
            </Button>
            <Button
              variant="danger"
              className="min-w-[140px] flex-1 px-200"
              loading={loading}
              onPress={closeMyAccount}
            >
              {label}
            </Button>
          </View>
        }
      >
        {description}
      </BaseModal>
    </MyAccountProfileBox>
  );
};

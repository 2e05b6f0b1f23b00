import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { UserReportReasonScope } from '@/shared-common/schema.generated';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';
import { UserReportModal } from '../UserReportModal';

export const UserReport = ({ user }: { user: ProfileUser }) => {
  const [isOpen, setIsOpen] = useState(false);
  const subject = {
    context: UserReportReasonScope.Profile,
    user: { id: user.id, name: getPublicName(user) },
  };
  return (
    <View className="mx-300 mt-200 mb-400 rounded-[8px] border border-border-secondary">
      <Button
        variant="ghost-danger"
        icon={({ color, size }) => <BaseIcon name="Warning" style={{ color, fontSize: size }} />}
        onPress={() => setIsOpen(true)}
      >
        {t('userDetails:information.reportUser')}
      </Button>
      <UserReportModal subject={subject} visible={isOpen} onClose={() => setIsOpen(false)} />
    </View>
  );
};

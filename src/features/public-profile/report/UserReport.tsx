import { useState } from 'react';
import { View } from 'react-native';
import { usePressByItself } from '@/features/contact/usePressByItself';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { LISTINGS_ROUTE } from '@/navigation/routes';
import { useRedirect } from '@/navigation/useRedirect';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { useAuth } from '@/services/session/useAuth';
import { UserReportReasonScope } from '@/shared-common/schema.generated';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';
import type { UserDetailsRouteParams } from '../UserDetailsRouteParams';
import { UserReportModal } from '../UserReportModal';

export const UserReport = ({ user }: { user: ProfileUser }) => {
  const { isAuthorized, isAuthorizing } = useAuth();
  const { welcomePageRedirect } = useRedirect();
  const { openReportOnMount = false } = useUnwrapParams<UserDetailsRouteParams>();
  const [isOpen, setIsOpen] = useState(false);
  usePressByItself('openReportOnMount', openReportOnMount && isAuthorized, () => setIsOpen(true));
  const open = () => {
    if (isAuthorized || isAuthorizing) return setIsOpen(true);
    welcomePageRedirect({
      previousRoute: LISTINGS_ROUTE.User,
      params: { userId: user.id, openReportOnMount: true },
    });
  };
  const subject = {
    context: UserReportReasonScope.Profile,
    user: { id: user.id, name: getPublicName(user) },
  };
  return (
    <View className="mx-300 mt-200 mb-400 rounded-[8px] border border-border-secondary">
      <Button
        variant="ghost-danger"
        icon={({ color, size }) => <BaseIcon name="Warning" style={{ color, fontSize: size }} />}
        onPress={open}
      >
        {t('userDetails:information.reportUser')}
      </Button>
      <UserReportModal subject={subject} visible={isOpen && isAuthorized} onClose={() => setIsOpen(false)} />
    </View>
  );
};

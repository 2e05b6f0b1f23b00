import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { MenuDebugSettingsBox } from './MenuDebugSettingsBox';
import { useAdminImpersonationAuth } from './useAdminImpersonationAuth';

export const MenuDebugSettingsImpersonateToken = () => {
  const { impToken = '', setImpToken, processAdminImpersonationToken } = useAdminImpersonationAuth();
  return (
    <MenuDebugSettingsBox headerText="Impersonate user">
      <BaseInput
        multiline
        numberOfLines={5}
        placeholder="Paste here imp_token"
        value={impToken}
        textInputStyle={{ fontSize: 12 }}
        onChangeText={setImpToken}
      />
      <TextH6SemiBold>Make sure that you are using same env as user</TextH6SemiBold>
      <Button variant="secondary" onPress={() => processAdminImpersonationToken(impToken.trim())}>
        Set imp token
      </Button>
    </MenuDebugSettingsBox>
  );
};

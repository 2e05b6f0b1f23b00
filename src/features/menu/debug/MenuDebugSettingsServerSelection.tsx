import { useState } from 'react';
import { availableConfigs, getCurrentConfigName, setCurrentConfigName } from '@/config/Config';
import { Button } from '@/mobile-ui-library/button/Button';
import { Checkbox } from '@/mobile-ui-library/Checkbox';
import { Label } from '@/mobile-ui-library/Label';
import { restartApp } from '@/platform/restartApp';
import { logger } from '@/services/logger/logger';
import { endSession } from '@/services/session/endSession';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { MenuDebugSettingsBox } from './MenuDebugSettingsBox';
import { MenuDebugSettingsModal } from './MenuDebugSettingsModal';

type CheckboxesProps = { configName: string; onConfigSelected: (name: string) => void };

const ServerSelectionCheckboxes = ({ configName, onConfigSelected }: CheckboxesProps) =>
  availableConfigs.map((name) => (
    <Checkbox
      key={name}
      checked={name === configName}
      onCheckedChange={() => onConfigSelected(name)}
      renderLabel={(props) => (
        <Label variant="inline" {...props}>
          {name}
        </Label>
      )}
    />
  ));

export const MenuDebugSettingsServerSelection = () => {
  const [configName, setConfigName] = useState(getCurrentConfigName);
  const [isAsking, setIsAsking] = useState(false);

  const confirm = async () => {
    await setCurrentConfigName(configName);
    await endSession().catch((error) => logger.recordError(error, 'LogoutError'));
    // One server's refresh token is no business of another's.
    await MobileAuthTokenStorage.getInstance().clearTokenStorage();
    await restartApp();
  };

  return (
    <MenuDebugSettingsBox headerText="Server selection">
      <ServerSelectionCheckboxes configName={configName} onConfigSelected={setConfigName} />
      <Button onPress={() => setIsAsking(true)}>Confirm</Button>
      <MenuDebugSettingsModal
        modalVisible={isAsking}
        onCloseModal={() => setIsAsking(false)}
        onConfirmChanges={confirm}
      />
    </MenuDebugSettingsBox>
  );
};

import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { originalConfigName } from '@/config/Config';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { MENU_ROUTE, ROOT_ROUTE } from '@/navigation/routes';
import { crashReports } from '@/platform/crashReports';
import { MenuDebugSettingsCustomOptions } from './MenuDebugSettingsCustomOptions';
import { MenuDebugSettingsImpersonateToken } from './MenuDebugSettingsImpersonateToken';
import { MenuDebugSettingsServerSelection } from './MenuDebugSettingsServerSelection';

const SCRIPT_CRASH = 'JS crash';

/** Stays uncaught, so that it goes the way of every unforeseen error. */
const crash = () => {
  throw new Error(SCRIPT_CRASH);
};

/** For testers: builds for production don't lead here. */
export const DebugSettings = () => {
  const navigation = useNavigation();
  return (
    <ScrollView className="flex-1 bg-surface-primary" contentContainerClassName="gap-300 p-300">
      <TextH2PalmBig role="heading">Debug settings</TextH2PalmBig>
      <TextPStandard>
        {'Built for:\u00a0'}
        <TextH6SemiBold>{originalConfigName}</TextH6SemiBold>
      </TextPStandard>
      <Button
        variant="secondary"
        onPress={() => navigation.navigate(ROOT_ROUTE.Menu, { screen: MENU_ROUTE.UpdatesInfo })}
      >
        Code Push info
      </Button>
      <MenuDebugSettingsServerSelection />
      <MenuDebugSettingsCustomOptions />
      <MenuDebugSettingsImpersonateToken />
      <Button variant="secondary" onPress={crash}>
        {SCRIPT_CRASH}
      </Button>
      <Button variant="secondary" onPress={() => crashReports.nativeCrash()}>
        Native crash
      </Button>
      <Button
        variant="tertiary"
        onPress={() => navigation.navigate(ROOT_ROUTE.Menu, { screen: MENU_ROUTE.Gallery })}
      >
        Gallery
      </Button>
    </ScrollView>
  );
};

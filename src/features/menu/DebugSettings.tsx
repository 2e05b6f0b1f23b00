import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { originalConfigName } from '@/config/Config';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { MENU_ROUTE, ROOT_ROUTE } from '@/navigation/routes';
import { MenuDebugSettingsServerSelection } from './MenuDebugSettingsServerSelection';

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
      <MenuDebugSettingsServerSelection />
      <Button
        variant="tertiary"
        onPress={() => navigation.navigate(ROOT_ROUTE.Menu, { screen: MENU_ROUTE.Gallery })}
      >
        Gallery
      </Button>
    </ScrollView>
  );
};

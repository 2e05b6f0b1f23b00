import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { TAB_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { ChatMessageCount } from './ChatMessageCount';
import { tabLooks } from './tabLooks';

const TabIcon = ({ focused, name }: { focused: boolean; name: string }) => (
  <BaseIcon name={name} style={{ fontSize: 24, color: colors[focused ? 'green-500' : 'grey-500'] }} />
);

const TabLabel = ({ focused, textKey }: { focused: boolean; textKey: string }) => (
  // A long label may use the room beside its neighbours' short ones.
  <View className="-mx-100 mt-100">
    <TextPCaptionSemiBold
      numberOfLines={1}
      className={`text-[10px] uppercase leading-[12px] ${focused ? 'text-action-primary' : 'text-content-secondary'}`}
    >
      {t(textKey)}
    </TextPCaptionSemiBold>
  </View>
);

/** What the bar shows of one tab. */
type Props = { focused: boolean; routeName: string; notificationCount: number };

export const Route = ({ focused, routeName, notificationCount }: Props) => {
  const look = tabLooks[routeName];
  if (!look) return null;
  const icon = <TabIcon focused={focused} name={look.icon} />;
  return (
    <>
      {routeName === TAB_ROUTE.StreamChat ? (
        <ChatMessageCount count={notificationCount}>{icon}</ChatMessageCount>
      ) : (
        icon
      )}
      <TabLabel focused={focused} textKey={look.label} />
    </>
  );
};

import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';
import { t } from '@/translations/i18n';
import { ChatSearchResults } from '../search/ChatSearchResults';
import { ChatSearchTrigger } from '../search/ChatSearchTrigger';
import { ChatTabDropdown } from './ChatTabDropdown';
import { ReconnectingNotice } from './ReconnectingNotice';
import { StreamChatChannelList } from './StreamChatChannelList';
import { UnreadFilterPill } from './UnreadFilterPill';
import { useChatUnreadFilter } from './unreadSwitch';

const SearchButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    iconOnly
    variant="ghost-primary"
    accessibilityLabel={t('chat:search')}
    testID="search-icon-button"
    onPress={onPress}
  >
    {({ color, size }) => <BaseIcon name="Search" style={{ color, fontSize: size }} />}
  </Button>
);

/** The inbox. A tab once visited keeps its list, so that going back to it shows it as it was. */
export const ChatChannelTabs = () => {
  const hasPayments = useFeatureFlag(FeatureFlags.ChatNegotiationEnabled);
  const hasSearch = useFeatureFlag(FeatureFlags.ChatChannelsSearchEnabled);
  const { showUnreadOnly, toggleUnreadFilter } = useChatUnreadFilter();
  const [selectedTab, setSelectedTab] = useState<StreamChatChannelTab>(StreamChatChannelTab.All);
  const [visitedTabs, setVisitedTabs] = useState<StreamChatChannelTab[]>([StreamChatChannelTab.All]);
  /** Undefined while nobody searches. */
  const [searchQuery, setSearchQuery] = useState<string>();

  const changeTab = (tab: StreamChatChannelTab) => {
    if (!visitedTabs.includes(tab)) setVisitedTabs([...visitedTabs, tab]);
    setSelectedTab(tab);
  };

  const lists = () =>
    hasPayments ? (
      visitedTabs.map((tab) => (
        <View key={tab} className={tab === selectedTab ? 'flex-1' : 'hidden'}>
          <StreamChatChannelList activeTab={tab} showUnreadOnly={showUnreadOnly} />
        </View>
      ))
    ) : (
      <StreamChatChannelList showUnreadOnly={showUnreadOnly} />
    );

  return (
    <View className="flex-1 bg-surface-background">
      <View
        className={`h-[64px] flex-row items-center gap-100 border-border-secondary border-b bg-surface-primary pl-300 ${
          hasSearch ? 'pr-200' : 'pr-300'
        }`}
      >
        {searchQuery === undefined ? (
          <>
            {hasPayments && <ChatTabDropdown selectedTab={selectedTab} onTabChange={changeTab} />}
            <View className="flex-1" />
            <UnreadFilterPill isOn={showUnreadOnly} onPress={toggleUnreadFilter} />
            {hasSearch && <SearchButton onPress={() => setSearchQuery('')} />}
          </>
        ) : (
          <ChatSearchTrigger
            searchQuery={searchQuery}
            onSearchQueryChange={setSearchQuery}
            onDismiss={() => setSearchQuery(undefined)}
          />
        )}
      </View>
      {searchQuery ? <ChatSearchResults searchQuery={searchQuery} /> : lists()}
      <ReconnectingNotice />
    </View>
  );
};

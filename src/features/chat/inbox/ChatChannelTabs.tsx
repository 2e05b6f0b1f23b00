import { useState } from 'react';
import { View } from 'react-native';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';
import { ChatTabDropdown } from './ChatTabDropdown';
import { StreamChatChannelList } from './StreamChatChannelList';
import { UnreadFilterPill } from './UnreadFilterPill';
import { useChatUnreadFilter } from './useChatUnreadFilter';

/** The inbox. A tab once visited keeps its list, so that going back to it shows it as it was. */
export const ChatChannelTabs = () => {
  const hasPayments = useFeatureFlag(FeatureFlags.ChatNegotiationEnabled);
  const _hasSearch = useFeatureFlag(FeatureFlags.ChatChannelsSearchEnabled);
  const { showUnreadOnly, toggleUnreadFilter } = useChatUnreadFilter();
  const [selectedTab, setSelectedTab] = useState<StreamChatChannelTab>(StreamChatChannelTab.All);
  const [visitedTabs, setVisitedTabs] = useState<StreamChatChannelTab[]>([StreamChatChannelTab.All]);

  const changeTab = (tab: StreamChatChannelTab) => {
    if (!visitedTabs.includes(tab)) setVisitedTabs([...visitedTabs, tab]);
    setSelectedTab(tab);
  };

  return (
    <View className="flex-1 bg-surface-background">
      <View className="h-[64px] flex-row items-center gap-200 border-border-secondary border-b bg-surface-primary pr-200 pl-300">
        {hasPayments && <ChatTabDropdown selectedTab={selectedTab} onTabChange={changeTab} />}
        <View className="flex-1" />
        <UnreadFilterPill isOn={showUnreadOnly} onPress={toggleUnreadFilter} />
      </View>
      {hasPayments ? (
        visitedTabs.map((tab) => (
          <View key={tab} className={tab === selectedTab ? 'flex-1' : 'hidden'}>
            <StreamChatChannelList activeTab={tab} showUnreadOnly={showUnreadOnly} />
          </View>
        ))
      ) : (
        <StreamChatChannelList showUnreadOnly={showUnreadOnly} />
      )}
    </View>
  );
};

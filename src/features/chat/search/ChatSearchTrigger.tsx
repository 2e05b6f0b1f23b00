import { View } from 'react-native';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { Button } from '@/mobile-ui-library/button/Button';
import { t } from '@/translations/i18n';

type Props = { searchQuery: string; onSearchQueryChange: (text: string) => void; onDismiss: () => void };

export const ChatSearchTrigger = ({ searchQuery, onSearchQueryChange, onDismiss }: Props) => (
  <>
    <View className="flex-1">
      <BaseInput
        value={searchQuery}
        onChangeText={onSearchQueryChange}
        placeholder={t('chat:search')}
        disablePlaceholderRenderedAsLabel
        returnKeyType="search"
        autoCorrect={false}
        autoFocus
        testID="chat-search-trigger-input"
      />
    </View>
    <Button variant="ghost-primary" testID="chat-search-trigger-cancel-button" onPress={onDismiss}>
      {t('common:cancel')}
    </Button>
  </>
);

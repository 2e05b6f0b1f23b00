import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { Checkbox } from '@/mobile-ui-library/Checkbox';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { Label } from '@/mobile-ui-library/Label';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { SavedSearchFragment } from './savedSearches.generated';

type Props = {
  search: SavedSearchFragment;
  onNotificationChange: (id: string, notify: boolean) => void;
  onRemove: (asked: { savedSearch: SavedSearchFragment }) => void;
  onShow: (search: SavedSearchFragment) => void;
};

export const MyAccountSavedSearchesListItem = ({ search, onNotificationChange, onRemove, onShow }: Props) => (
  <View testID="saved-search" className="mx-300 mb-300 gap-200 rounded-[8px] bg-surface-primary p-300">
    <View className="flex-row gap-250">
      <BaseIcon name="Search" style={{ fontSize: 24, color: colors['color-content-secondary'] }} />
      <TextH5SemiBold role="heading" className="flex-1">
        {search.name}
      </TextH5SemiBold>
      <TouchableOpacity
        role="button"
        aria-label={`${t('myAccount:savedSearches.deleteModalTitle')}, ${search.name}`}
        className="size-[24px] items-center justify-center self-start"
        onPress={() => onRemove({ savedSearch: search })}
      >
        <BaseIcon name="Close" style={{ fontSize: 16, color: colors['color-content-secondary'] }} />
      </TouchableOpacity>
    </View>
    <Checkbox
      isFullRow
      checked={search.notify === true}
      renderLabel={({ nativeID }) => (
        <Label variant="inline" nativeID={nativeID}>
          {t('myAccount:savedSearches.notifyOnNewAdvert')}
        </Label>
      )}
      onCheckedChange={(isOn) => onNotificationChange(search.id, isOn)}
    />
    <Button className="min-w-[50%] self-start" onPress={() => onShow(search)}>
      {t('myAccount:savedSearches.showAdverts')}
    </Button>
  </View>
);

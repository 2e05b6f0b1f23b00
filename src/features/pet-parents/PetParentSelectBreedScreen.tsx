import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, Pressable, View } from 'react-native';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useTypingPause } from '@/mobile-ui-library/useTypingPause';
import { useHandBack } from '@/navigation/useHandBack';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { t } from '@/translations/i18n';
import { Chip } from './breed/Chip';
import { usePetParentBreedSelector } from './breed/usePetParentBreedSelector';
import { ModalHeader } from './ModalHeader';
import type { PetParentSelectBreedRouteParams } from './petParentParams';

const PAUSE = 400;

export const PetParentSelectBreedScreen = () => {
  const navigation = useNavigation();
  const { categoryKey, isCategoryLocked, onSelect } = useUnwrapParams<PetParentSelectBreedRouteParams>();
  const { handBack } = useHandBack();
  const selector = usePetParentBreedSelector({ initialCategoryKey: categoryKey });
  const { breeds, categories, activeCategory } = selector;
  const [text, setText] = useState('');
  const pause = useTypingPause('cancel', PAUSE);
  return (
    <BaseScreen
      edges={['top', 'bottom']}
      containerStyle={{ backgroundColor: colors['color-surface-primary'] }}
    >
      <ModalHeader
        title={t('myAccount:profile.tabs.parents.selectBreed')}
        onClose={() => navigation.goBack()}
      />
      <View className="gap-300 p-300">
        <View role="radiogroup" className="flex-row flex-wrap gap-200">
          {categories.map(({ key, label }) => (
            <Chip
              key={key}
              label={label}
              isActive={key === activeCategory}
              disabled={Boolean(isCategoryLocked) && key !== activeCategory}
              onPress={() => selector.setActiveCategory(key)}
            />
          ))}
        </View>
        <BaseInput
          value={text}
          placeholder={t('myAccount:profile.tabs.parents.searchBreed')}
          disablePlaceholderRenderedAsLabel
          prefix={<BaseIcon name="Search" style={{ fontSize: 24, color: colors['color-brand'] }} />}
          onChangeText={(typed) => {
            setText(typed);
            pause.wait(() => selector.setSearchValue(typed));
          }}
        />
      </View>
      <FlatList
        data={breeds}
        keyExtractor={({ value }) => value}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            className="mx-300 min-h-[48px] justify-center border-border-secondary border-b active:bg-grey-50"
            onPress={() =>
              handBack(() =>
                onSelect?.({ breedKey: item.value, breedLabel: item.label, categoryKey: activeCategory }),
              )
            }
          >
            <TextH6SemiBold numberOfLines={1}>{item.label}</TextH6SemiBold>
          </Pressable>
        )}
        ListEmptyComponent={
          text ? (
            <TextPStandard className="p-300 text-center">{t('common:emptyResults')}</TextPStandard>
          ) : null
        }
        keyboardShouldPersistTaps="handled"
      />
    </BaseScreen>
  );
};

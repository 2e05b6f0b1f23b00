/*
 * Shows a searchable list of options and gives the tapped one back to the screen that opened it.
 * The route's parameters bring the options, an optional title and the callback; a form with one
 * field holds the search text, by which each render filters the options. A tap passes the callback
 * to `handBack` instead of calling it directly.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList, Pressable, View } from 'react-native';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useHandBack } from '@/navigation/useHandBack';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { t } from '@/translations/i18n';
import type { BreedsListParams } from '../myAccountParams';

/** Picks one of the options that the screen beneath has handed over. */
export const MyAccountBreedsList = () => {
  // The default keeps `filter` working when no options are passed.
  const { options = [], header, onSelect } = useUnwrapParams<BreedsListParams>();
  const navigation = useNavigation();
  const { handBack } = useHandBack();
  // The search ignores case and looks anywhere in a label: `LAB ` becomes `lab` and finds
  // `Labrador`. Blanks alone leave all options in the list.
  const { register, unregister, watch, setValue } = useForm({ defaultValues: { search: '' } });
  // Keyboards put a blank behind a word that they complete.
  const text = watch('search').trim().toLowerCase();

  // Runs as an effect because setting navigation options while rendering would update another
  // component in the middle of a render.
  useEffect(() => {
    if (header) navigation.setOptions({ title: header });
  }, [navigation, header]);

  // The index in the row's key keeps two options with the same value apart. `handled` lets a tap
  // reach a row while the keyboard is open, instead of being spent on closing it.
  return (
    <View className="flex-1 bg-surface-primary">
      <View className="border-border-secondary border-b px-300 py-250">
        <TextField
          name="search"
          register={register}
          unregister={unregister}
          watch={watch}
          setValue={setValue}
          placeholder={t('common:search')}
          prefix={<BaseIcon name="Search" style={{ fontSize: 24, color: colors['color-brand'] }} />}
        />
      </View>
      <FlatList
        data={options.filter(({ label }) => label.toLowerCase().includes(text))}
        keyExtractor={({ value }, index) => `${value} ${index}`}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            className="min-h-[48px] justify-center border-border-secondary border-b px-300 py-200 active:bg-grey-50"
            onPress={() => handBack(() => onSelect?.(item))}
          >
            <TextPStandard>{item.label}</TextPStandard>
          </Pressable>
        )}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
};

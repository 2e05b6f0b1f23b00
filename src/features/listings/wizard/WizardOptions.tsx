/*
 * Draws one step's options as a virtualised list as wide as the window, so that several steps can
 * lie side by side. A pressed row hands its whole option to onPress, and the parent answers with
 * new options or another current page. Pages that aren't current stay mounted but are hidden from
 * screen readers.
 */
import { useEffect, useRef } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { CategoryIcon } from '../CategoryIcon';
import type { WizardOption } from './wizardState';

/**
 * Must equal the h-[57px] of OptionRow, border included. getItemLayout computes positions from it
 * without measuring, so row 10 is taken to start at 570; a different real height would make the
 * list draw the wrong rows while scrolling.
 */
const ROW_HEIGHT = 57;
/**
 * Counts rows for the first draw and for each later batch, but as windowSize it is measured in
 * visible list heights.
 */
const BATCH = 12;

type Choose = (option: WizardOption) => void;

const OptionRow = ({ option, onPress }: { option: WizardOption; onPress: Choose }) => (
  <TouchableOpacity
    role="button"
    className="h-[57px] flex-row items-center gap-250 border-b border-border-secondary px-300"
    onPress={() => onPress(option)}
  >
    <CategoryIcon category={option.value} />
    <TextPStandard numberOfLines={2} className="flex-1">
      {option.label}
    </TextPStandard>
    {!option.isLast && (
      <BaseIcon name="ArrowRight" style={{ fontSize: 24, color: colors['color-content-secondary'] }} />
    )}
  </TouchableOpacity>
);

type Props = { options: WizardOption[]; isCurrent: boolean; onPress: Choose };

/** One page of the wizard. */
export const WizardOptions = ({ options, isCurrent, onPress }: Props) => {
  const list = useRef<FlatList>(null);
  const { width } = useWindowDimensions();
  // Other options, also those that a typed text leaves, begin at their top.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [options]);

  return (
    <View
      aria-hidden={!isCurrent}
      importantForAccessibility={isCurrent ? 'auto' : 'no-hide-descendants'}
      style={{ width }}
    >
      <FlatList
        ref={list}
        data={options}
        renderItem={({ item }) => <OptionRow option={item} onPress={onPress} />}
        keyExtractor={({ value }, index) => `${value}-${index}`}
        getItemLayout={(_options, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        initialNumToRender={BATCH}
        maxToRenderPerBatch={BATCH}
        windowSize={BATCH}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          <TextPStandard className="p-300 text-content-secondary">{t('common:emptyResults')}</TextPStandard>
        }
      />
    </View>
  );
};

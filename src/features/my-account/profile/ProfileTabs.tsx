/*
 * Draws a row of tabs and the content of the chosen one beneath it. It holds no state: a press
 * calls `onChoose`, and the view changes once the parent passes another `chosen`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { t } from '@/translations/i18n';

/**
 * `key` is a translation key. React's key is `value`, which therefore has to be unique among the
 * tabs.
 */
type TabEntry<TValue extends string> = { key: string; value: TValue };
/**
 * `TValue` lets `onChoose` and `children` receive the parent's own union of tabs rather than a
 * plain string.
 */
type Props<TValue extends string> = {
  tabs: readonly TabEntry<TValue>[];
  chosen: TValue;
  onChoose: (tab: TValue) => void;
  children: (props: { tab: TValue }) => ReactNode;
};

/** Only what the chosen tab shows exists. */
export const ProfileTabs = <TValue extends string>({ tabs, chosen, onChoose, children }: Props<TValue>) => (
  <>
    <View
      role="tablist"
      className="flex-row gap-400 border-border-secondary border-b bg-surface-primary px-300"
    >
      {tabs.map(({ key, value }) => {
        // An unchosen tab keeps a transparent border of the same width, so its text doesn't move
        // when it is chosen.
        const isChosen = value === chosen;
        return (
          <TouchableOpacity
            key={value}
            role="tab"
            aria-selected={isChosen}
            className={`min-h-[44px] justify-center border-b-2 ${isChosen ? 'border-action-primary' : 'border-transparent'}`}
            onPress={() => onChoose(value)}
          >
            <TextH6SemiBold className={isChosen ? 'text-action-primary' : 'text-content-secondary'}>
              {t(key)}
            </TextH6SemiBold>
          </TouchableOpacity>
        );
      })}
    </View>
    {children({ tab: chosen })}
  </>
);

/*
 * Draws a titled group of cards with an error line beneath. It holds no state: the parent passes
 * the current value, a press hands the whole option back, and the mark moves only when a new value
 * comes in. The live region stays mounted while the error comes and goes, so that a screen reader
 * can announce a new one.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { LiveRegion } from '@/mobile-ui-library/LiveRegion';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { BuyerApplicationWizardOption } from '../../questionnaire/controls';
import { DecisionCard } from './DecisionCard';

type Props = {
  title: string;
  icon: string;
  /**
   * Their values must be unique within the group, since they serve as React keys and decide which
   * card is marked.
   */
  options: readonly BuyerApplicationWizardOption[];
  onOptionSelect: (option: BuyerApplicationWizardOption) => void;
  /** Says what is wrong. */
  error?: string;
  /**
   * The value of the chosen option, not its translation key; left out while nothing is chosen.
   */
  value?: string;
};

/** A question that is answered by one of several cards. */
export const BuyerApplicationWizardCardGroup = ({
  title,
  icon,
  options,
  onOptionSelect,
  error,
  value,
}: Props) => (
  <View className="gap-100">
    <View
      role="radiogroup"
      aria-label={title}
      className={`gap-250 rounded-[8px] border bg-surface-background p-300 ${error ? 'border-red-500' : 'border-transparent'}`}
    >
      <View className="flex-row items-center gap-200">
        <BaseIcon name={icon} style={{ fontSize: 24, color: colors['color-brand'] }} />
        <TextH6SemiBold testID="card-group-title" className="flex-1">
          {title}
        </TextH6SemiBold>
      </View>
      <View className="flex-row flex-wrap justify-between gap-y-250">
        {options.map((option) => {
          // The chosen card is also disabled, so an answer can be moved to another card but not
          // taken back by a second press.
          const isSelected = option.value === value;
          // Two cards of 47.5% fill 95% of a row, and the remaining 5% becomes the gap between
          // them; a third card wraps to the next row.
          return (
            <DecisionCard
              key={option.value}
              testID={`card-group-card-${option.value}`}
              title={t(option.key, option.i18nValues)}
              description={option.description && t(option.description)}
              isSelected={isSelected}
              disabled={isSelected}
              onPress={() => onOptionSelect(option)}
              style={{ width: '47.5%' }}
            />
          );
        })}
      </View>
    </View>
    <LiveRegion>
      {error ? (
        <View className="flex-row items-center gap-100">
          <BaseIcon name="NotVerified" style={{ color: colors['red-500'] }} />
          <TextPCaption className="text-red-500">{error}</TextPCaption>
        </View>
      ) : null}
    </LiveRegion>
  </View>
);

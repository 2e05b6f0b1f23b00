import { View } from 'react-native';
import { t } from '@/translations/i18n';
import type { BuyerApplicationWizardStepCounter } from '../wizardRecords';

/** How far the counted steps have come. */
export const BuyerApplicationWizardCounter = ({ current, total }: BuyerApplicationWizardStepCounter) => (
  <View
    accessible
    role="progressbar"
    aria-label={t('common:page')}
    aria-valuemin={0}
    aria-valuenow={current}
    aria-valuemax={total}
    aria-valuetext={`${current} / ${total}`}
    className="flex-row justify-center gap-200 pt-50 pb-250"
  >
    {Array.from({ length: total }, (_, index) => (
      <View
        key={index}
        className={`size-[8px] rounded-[4px] ${index < current ? 'bg-green-400' : 'bg-grey-300'}`}
      />
    ))}
  </View>
);

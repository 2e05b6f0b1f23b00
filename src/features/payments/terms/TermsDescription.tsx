import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CurrencyIcon } from '@/mobile-ui-library/CurrencyIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { IconDisc } from '../IconDisc';

type SectionProps = { titleKey: string; contentKey: string; iconNode: ReactNode };

const BoldText = ({ children }: { children?: ReactNode }) => (
  <TextH6SemiBold className="text-content-secondary">{children}</TextH6SemiBold>
);

const Section = ({ titleKey, contentKey, iconNode }: SectionProps) => (
  <View className="flex-row gap-250 rounded-[8px] bg-surface-primary p-300">
    {iconNode}
    <View className="flex-1">
      <TextH6SemiBold>{t(titleKey)}</TextH6SemiBold>
      <TextPStandard className="text-content-secondary">
        <RichText i18nKey={contentKey} values={{ sitename: marketplace.name }} components={{ b: BoldText }} />
      </TextPStandard>
    </View>
  </View>
);

const sections = [
  { name: 'section-1', icon: 'Health' },
  { name: 'section-4', icon: 'Umbrella', isForInsurableBreeds: true },
  { name: 'section-2', icon: 'MoneyBag' },
  { name: 'section-3', icon: undefined },
];

type Props = { isBreedEligibleForInsurance: boolean };

export const TermsDescription = ({ isBreedEligibleForInsurance }: Props) => (
  <View className="gap-200 px-300 pt-400 pb-300">
    <TextH2PalmBig role="heading" className="mb-250 px-400 text-center">
      {t('petPayment:terms-2.title')}
    </TextH2PalmBig>
    {sections
      .filter(({ isForInsurableBreeds }) => !isForInsurableBreeds || isBreedEligibleForInsurance)
      .map(({ name, icon }) => (
        <Section
          key={name}
          titleKey={`petPayment:terms-2.${name}.title`}
          contentKey={`petPayment:terms-2.${name}.content`}
          iconNode={<IconDisc isSmall icon={icon ?? ((style) => <CurrencyIcon style={style} />)} />}
        />
      ))}
  </View>
);

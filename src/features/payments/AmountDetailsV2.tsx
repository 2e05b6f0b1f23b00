/*
 * Draws a card of amounts from details that come ready worked out and formatted; nothing is added
 * up here. From top to bottom it shows the first group of rows, the subtotal and tax if there are
 * any, the total, the second group and the warning about the card limit. The three optional parts
 * depend on tax, hasGroup2 and isOverCardLimit, each on its own.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { joinClasses } from '@/mobile-ui-library/theme/joinClasses';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { PaymentDetailsV2 } from './dueNowAndLater';

type RowsProps = { title: string; items: PaymentDetailsV2['group1Items']; isMuted?: boolean };

/**
 * Returns a fragment, so the gap of the View around it falls between the title and each row. An
 * empty title draws nothing, which the tax block relies on to show a single row without a heading.
 * The index can serve as key because the rows keep no state.
 */
const Rows = ({ title, items, isMuted = false }: RowsProps) => {
  const color = isMuted ? 'text-content-secondary' : undefined;
  return (
    <>
      {title !== '' && <TextPCaptionSemiBold className={color}>{title}</TextPCaptionSemiBold>}
      {items.map((item, index) => (
        <View key={index} className="flex-row justify-between gap-300">
          <TextPStandard className={joinClasses('shrink', color)}>{item.title}</TextPStandard>
          <TextPStandard className={color}>{item.amount}</TextPStandard>
        </View>
      ))}
    </>
  );
};

/**
 * The text takes the width that the icon leaves and wraps there, instead of running out of the
 * box.
 */
const OverLimitWarning = () => (
  <View testID="overLimitWarning" className="mt-300 flex-row gap-250 rounded-[8px] bg-orange-100 p-250">
    <BaseIcon name="Warning" style={{ fontSize: 20, color: colors['orange-700'] }} />
    <TextPCaption className="flex-1">{t('petPayment:checkout.contanctTrustAndSafety')}</TextPCaption>
  </View>
);

const Rule = () => <View className="my-300 h-px bg-border-secondary" />;

/** What is paid now and later, with the amounts in one column. */
export const AmountDetailsV2 = ({ details }: { details: PaymentDetailsV2 }) => {
  // Without tax its block goes together with its rule, so a single line parts the rows from the
  // total.
  const { total, tax } = details;
  return (
    <View className="rounded-[8px] bg-surface-primary p-300">
      <View className="gap-250">
        <Rows title={details.group1Title} items={details.group1Items} />
      </View>
      {tax && (
        <>
          <Rule />
          <View className="gap-250">
            <View className="flex-row justify-between gap-300">
              <TextH6SemiBold className="text-content-secondary">{tax.subtotalTitle}</TextH6SemiBold>
              <TextH6SemiBold className="text-content-secondary">{tax.subtotalAmount}</TextH6SemiBold>
            </View>
            <Rows title="" items={[{ title: tax.taxTitle, amount: tax.taxAmount }]} />
          </View>
        </>
      )}
      <Rule />
      <View className="flex-row items-baseline justify-between gap-300">
        <TextH3PalmMedium className="shrink">
          {total.title}
          <TextPStandard>{total.titleSecondary}</TextPStandard>
        </TextH3PalmMedium>
        <TextH2PalmBig>{total.amount}</TextH2PalmBig>
      </View>
      {details.hasGroup2 && (
        <View className="mt-400 gap-200">
          <Rows isMuted title={details.group2Title} items={details.group2Items} />
        </View>
      )}
      {details.isOverCardLimit && <OverLimitWarning />}
    </View>
  );
};

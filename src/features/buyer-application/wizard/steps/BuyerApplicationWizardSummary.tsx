/*
 * Lists stored answers next to their questions, with a button for changing them. The step data is
 * flattened into pairs, getTranslatableQuestionnaire turns those into rows of translation keys,
 * and the hook translates them. The component only draws the rows; what editing does is decided by
 * onEdit.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { type Translate, t } from '@/translations/i18n';
import { getTranslatableQuestionnaire } from '../../questionnaire/getTranslatableQuestionnaire';
import {
  type BuyerApplicationWizardData,
  type BuyerApplicationWizardMetadata,
  makeBuyerApplicationWizardQuestionAndAnswer,
} from '../wizardRecords';

type Options = {
  wizardData: BuyerApplicationWizardData;
  /**
   * Only the category is needed, to look up the questionnaire's texts, so a caller may pass the
   * full metadata or just this field.
   */
  metadata: Pick<BuyerApplicationWizardMetadata, 'category'>;
};

/**
 * Free text is shown as it stands, since passing it to translate would treat the buyer's own words
 * as a key. Other answers are keys and are translated, as the questions are. The translate
 * function is a parameter, so rows can be made without the module's own t.
 */
export const useBuyerApplicationWizardSummary = (translate: Translate, { wizardData, metadata }: Options) =>
  getTranslatableQuestionnaire(
    makeBuyerApplicationWizardQuestionAndAnswer(wizardData),
    metadata.category,
  ).map(({ key, question, answer, freeText }) => ({
    key,
    question: translate(question),
    answer: freeText ? answer : translate(answer),
  }));

/** What the buyer answered the last time, and the way to change it. */
export const BuyerApplicationWizardSummary = ({ onEdit, ...options }: Options & { onEdit: () => void }) => {
  // Called before the early return, as the rules for hooks ask of a function with this prefix.
  const rows = useBuyerApplicationWizardSummary(t, options);
  // The check is on the rows and not on wizardData: the parent has already seen that steps are
  // stored, but not that they yield rows. Without it a heading and an edit button could stand with
  // nothing between them.
  if (!rows.length) return null;
  return (
    <View
      testID="buyer-application-wizard-summary"
      className="gap-200 rounded-[8px] bg-surface-background p-300"
    >
      <TextH6SemiBold role="heading">{t('buyerApplicationWizard:previousSummary.headerText')}</TextH6SemiBold>
      {rows.map(({ key, question, answer }) => (
        <TextPStandard key={key} className="text-content-secondary">
          {question} <TextH6SemiBold>{answer}</TextH6SemiBold>
        </TextPStandard>
      ))}
      <TouchableOpacity role="button" className="flex-row items-center gap-100 self-start" onPress={onEdit}>
        <BaseIcon name="Edit" style={{ color: colors['color-brand'] }} />
        <TextH6SemiBold className="text-brand">
          {t('buyerApplicationWizard:previousSummary.editButtonText')}
        </TextH6SemiBold>
      </TouchableOpacity>
    </View>
  );
};

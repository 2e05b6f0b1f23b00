/*
 * Shows the seller's name and picture above two text fields, one for the message and one for a
 * preferred date. The form and its submit handler come from useBuyerApplicationWizardMessageForm;
 * the next button calls that handler, and the answers reach navigation.onNext through the hook's
 * onSubmit. What stands below the fields is up to the caller, who is given a function to call when
 * the buyer wants to edit earlier answers.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { UserAvatar } from '@/mobile-ui-library/avatar/UserAvatar';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { t } from '@/translations/i18n';
import type {
  BuyerApplicationWizardMetadata,
  BuyerApplicationWizardStepConfig,
  BuyerApplicationWizardStepNavigation,
} from '../wizardRecords';
import { BuyerApplicationWizardStepLayout } from './BuyerApplicationWizardStepLayout';
import {
  type MessageAnswers,
  useBuyerApplicationWizardMessageForm,
} from './useBuyerApplicationWizardMessageForm';

type Props = Pick<BuyerApplicationWizardStepConfig, 'id' | 'backButton' | 'nextButton'> & {
  metadata: BuyerApplicationWizardMetadata;
  navigation: BuyerApplicationWizardStepNavigation;
  /**
   * What is stored for this step, if anything; either field may be missing.
   */
  defaultValues?: Partial<MessageAnswers>;
  /** Stands below the fields. It gets what returns to the first step with the text kept. */
  children?: (onEdit: () => void) => ReactNode;
};

/**
 * Adds this form's prefix, so that text('breeder') reads
 * buyerApplicationWizard:messageForm.breeder.
 */
const text = (key: string, values?: Record<string, unknown>) =>
  t(`buyerApplicationWizard:messageForm.${key}`, values);

/** The buyer's words to the seller. */
export const BuyerApplicationWizardMessageForm = ({
  metadata: { breeder, petType },
  navigation,
  id,
  backButton,
  nextButton,
  defaultValues,
  children,
}: Props) => {
  const { form, handleSubmit } = useBuyerApplicationWizardMessageForm({
    defaultValues,
    // The id goes along so that the answers can be stored by step; BuyerApplicationWizardStep
    // looks up the default values by the same id.
    onSubmit: (answers) => navigation.onNext(id, answers),
  });
  const { errors } = form.formState;
  // Spread into both text fields, so that they share one form and the same request to validate
  // when a field loses focus.
  const field = { ...form, validateOnBlur: true };

  // Going back hands over no text. The edit callback at the end does: it reads getValues at the
  // moment of the press and doesn't go through handleSubmit, so an unfinished message is passed on
  // as well.
  return (
    <BuyerApplicationWizardStepLayout
      onBack={() => navigation.onBack()}
      onNext={handleSubmit}
      backButtonText={backButton}
      nextButtonText={nextButton}
    >
      <View className="flex-row items-center justify-between gap-300">
        <View className="shrink">
          <TextPCaption className="text-content-secondary">{text('breeder')}</TextPCaption>
          <TextH6SemiBold numberOfLines={2}>{breeder.name}</TextH6SemiBold>
        </View>
        <UserAvatar size="l" profileImage={breeder.profileImage} />
      </View>
      <View className="gap-200">
        <TextH6SemiBold testID="aboutMe-field-label">
          {text('aboutMeFieldLabel', { breederName: breeder.firstName })}
        </TextH6SemiBold>
        <TextField
          {...field}
          name="aboutMe"
          testID="aboutMe-field"
          error={errors.aboutMe}
          multiline
          numberOfLines={4}
          autoCapitalize="sentences"
          disablePlaceholderRenderedAsLabel
          accessibilityLabel={text('aboutMeFieldLabel', { breederName: breeder.firstName })}
          placeholder={text('aboutMeFieldPlaceholder', { petType })}
          style={{ height: 200 }}
          textInputStyle={{ paddingVertical: 12 }}
        />
      </View>
      <View className="gap-200">
        <TextH6SemiBold>{text('preferredDateLabel')}</TextH6SemiBold>
        <TextField
          {...field}
          name="preferredDate"
          error={errors.preferredDate}
          autoCapitalize="sentences"
          disablePlaceholderRenderedAsLabel
          accessibilityLabel={text('preferredDateLabel')}
          placeholder={text('preferredDatePlaceholder')}
        />
      </View>
      {children?.(() => navigation.onEdit(id, form.getValues()))}
    </BuyerApplicationWizardStepLayout>
  );
};

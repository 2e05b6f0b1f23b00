/*
 * Shows the form for reporting a listing. useListingReport owns the values, the rules and the
 * sending, while this component lays out the fields and closes itself after a successful send.
 * Name and email appear only when the hook doesn't hide them, so a person with a complete account
 * sees just the reason and the details.
 */
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { FormModalFooter } from '@/mobile-ui-library/base/FormModalFooter';
import { EmailField } from '@/mobile-ui-library/form/EmailField';
import { PersonNameField } from '@/mobile-ui-library/form/PersonNameField';
import { SelectField } from '@/mobile-ui-library/form/SelectField';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { usePerson } from '@/services/session/person';
import { t } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { type ReportValues, useListingReport } from './useListingReport';

type Props = { listing: ListingRecord; isVisible: boolean; closeModal: () => void };

/** Lives as long as the page, so that closing the form keeps what was typed. */
export const ListingDetailsReportModal = ({ listing, isVisible, closeModal }: Props) => {
  const notification = useNotification();
  // An undefined id counts as signed out, and then the hook doesn't query the account.
  const { id } = usePerson();
  // loading covers fetching the reasons and the account as well as sending the report, so the
  // footer shows it in all three cases.
  const { form, hiddenFields, reasonOptions, loading, onSubmit } = useListingReport({
    notification,
    listingId: listing.id,
    // At once: a moment later the last person's name would stand in the fields.
    isAuthorized: id !== undefined,
  });
  // Both steer the submit button: it stays disabled until something differs from the form's
  // defaults, and again while any field has an error.
  const { errors, isDirty } = form.formState;
  // Gathers the props the fields share. The placeholder key is built from the name, so 'email'
  // looks up listingDetails:reportModal.emailPlaceholder, and a new field needs a translation of
  // that shape.
  const field = (name: keyof ReportValues) => ({
    ...form,
    name,
    error: errors[name],
    placeholder: t(`listingDetails:reportModal.${name}Placeholder`),
  });
  // onSubmit gives false both when validation refuses the values and when sending fails. The form
  // then stays open with everything that was typed.
  const submit = async () => {
    if (await onSubmit()) closeModal();
  };

  return (
    <BaseModal
      visible={isVisible}
      title={t('listingDetails:reportModal.title')}
      onRequestClose={closeModal}
      footer={
        <FormModalFooter
          submitText={t('listingDetails:reportModal.submit')}
          loading={loading}
          disabled={!isDirty || Object.keys(errors).length > 0}
          onCancel={closeModal}
          onSubmit={submit}
        />
      }
    >
      <View className="gap-250">
        <TextPStandard>
          <TextPStandard className="text-content-secondary">
            {t('listingDetails:reportModal.reportingAdvert')}:{' '}
          </TextPStandard>
          {listing.generalInformation?.title}
        </TextPStandard>
        <TextPStandard>{t('listingDetails:reportModal.description')}</TextPStandard>
        {!hiddenFields.firstName && <PersonNameField {...field('firstName')} validateOnBlur />}
        {!hiddenFields.email && <EmailField {...field('email')} validateOnBlur />}
        <SelectField {...field('reason')} options={reasonOptions} />
        <TextField {...field('details')} validateOnBlur multiline numberOfLines={4} />
      </View>
    </BaseModal>
  );
};

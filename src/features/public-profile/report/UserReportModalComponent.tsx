import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { FormModalFooter } from '@/mobile-ui-library/base/FormModalFooter';
import { SelectField } from '@/mobile-ui-library/form/SelectField';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import type { ReportSubject, useUserReport } from './useUserReport';

type Props = ReturnType<typeof useUserReport> & {
  subject: ReportSubject;
  visible: boolean;
  onClose: () => void;
};

export const UserReportModalComponent = ({
  reasonOptions,
  submitReport,
  visible,
  form,
  onClose,
  loading,
  subject,
}: Props) => {
  const { errors, isDirty } = form.formState;
  const field = (name: 'reason' | 'details') => ({
    ...form,
    name,
    error: errors[name],
    placeholder: t(`userReport:${name}Placeholder`),
  });
  return (
    <BaseModal
      visible={visible}
      title={t('userReport:title')}
      onRequestClose={onClose}
      footer={
        <FormModalFooter
          submitText={t('userReport:submit')}
          loading={loading}
          disabled={!isDirty}
          onCancel={onClose}
          onSubmit={() => submitReport()}
        />
      }
    >
      <View className="gap-250">
        <TextPStandard>
          <TextPStandard className="text-content-secondary">{t('userReport:reportingUser')}: </TextPStandard>
          {subject.user.name}
        </TextPStandard>
        <TextPStandard>{t('userReport:description')}</TextPStandard>
        <SelectField {...field('reason')} options={reasonOptions} />
        <TextField {...field('details')} multiline numberOfLines={5} />
      </View>
    </BaseModal>
  );
};

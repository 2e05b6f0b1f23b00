import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { makeListingsSeoMetadata } from '@/shared-frontend/search/texts/makeListingsSeoMetadata';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { categoriesInfo, marketplace } from '@/sites';
import { exists, t } from '@/translations/i18n';
import { sendSavedSearchActivatedAmplitudeEvent } from '../saveSearchEvents';
import { useListingsSaveSearch } from './useListingsSaveSearch';

export type SaveSearchProps = {
  visible: boolean;
  /** Once for each search that was saved. */
  onSuccess: () => void;
  onCancel: () => void;
};

export const SaveSearchDialog = ({ visible, onSuccess, onCancel }: SaveSearchProps) => {
  const { filters } = useListingsSearchCriteria();
  const isPetListingSearchEnabled = useFeatureFlag(FeatureFlags.PetListingSearch);
  const { title } = makeListingsSeoMetadata({
    t,
    categoriesInfo,
    filters,
    doesKeyExists: exists,
    marketplace,
  });
  const { loading, errors, onSubmit, ...fields } = useListingsSaveSearch({
    notification: useNotification(),
    onSuccess: () => {
      onSuccess();
      sendSavedSearchActivatedAmplitudeEvent({ filters });
    },
    searchTitle: title,
    visible,
    marketplace,
    categoriesInfo,
    isPetListingSearchEnabled,
  });

  return (
    <BaseModal
      visible={visible}
      title={t('listings:saveSearchModal.header')}
      onRequestClose={onCancel}
      scrollEnabled={false}
      style={{ minHeight: 240 }}
      footer={
        <View className="mt-[20px] flex-row justify-between border-t border-border-secondary px-300 pt-[20px]">
          <Button variant="secondary" onPress={onCancel}>
            {t('common:cancel')}
          </Button>
          <Button loading={loading} onPress={onSubmit}>
            {t('common:save')}
          </Button>
        </View>
      }
    >
      <TextPStandard className="mb-200">{t('listings:saveSearchModal.label')}</TextPStandard>
      <TextField
        {...fields}
        name="name"
        placeholder={t('listings:saveSearchModal.namePlaceholder')}
        error={errors.name}
        disabled={loading}
      />
    </BaseModal>
  );
};

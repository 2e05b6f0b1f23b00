import { useState } from 'react';
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import type { SavedSearchFragment } from './savedSearches.generated';
import { useSavedSearchesDeleteAction } from './useSavedSearchesDeleteAction';

type Props = { savedSearch: SavedSearchFragment; refetch: () => Promise<void>; close: () => void };

export const MyAccountSavedSearchesDeleteModal = ({ savedSearch, refetch, close }: Props) => {
  const [loading, setLoading] = useState(false);
  const remove = useSavedSearchesDeleteAction({ savedSearch, refetch });
  const confirm = async () => {
    setLoading(true);
    await remove();
    close();
  };
  return (
    <BaseModal visible title={t('myAccount:savedSearches.deleteModalTitle')} onRequestClose={close}>
      <TextPStandard>{t('myAccount:savedSearches.confirmDelete', { name: savedSearch.name })}</TextPStandard>
      <View className="mt-300 flex-row gap-200">
        <Button variant="secondary" size="large" className="flex-1" onPress={close}>
          {t('common:cancel')}
        </Button>
        <Button size="large" className="flex-1" loading={loading} onPress={confirm}>
          {t('common:confirm')}
        </Button>
      </View>
    </BaseModal>
  );
};

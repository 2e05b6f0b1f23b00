import { useEffect, useEffectEvent } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { makeSavedSearchInput } from './makeSavedSearchInput';
import { useSaveListingSavedSearchMutation } from './saveSearch.generated';

type NameForm = { name: string };

const { object, string } = schemaBuilder;
const savedSearchSchema = object({ name: string().trim().required().max(100) });
const resolver = validationResolverFactory<NameForm>(savedSearchSchema);

/** The form that gives the current search a name, and saves it. */
export const useListingsSaveSearch = ({
  notification: { successNotification, graphqlErrorNotification },
  onSuccess,
  searchTitle,
  visible,
  marketplace,
  categoriesInfo,
  isPetListingSearchEnabled,
}: {
  notification: Pick<ReturnType<typeof useNotification>, 'successNotification' | 'graphqlErrorNotification'>;
  onSuccess: () => void;
  searchTitle: string;
  visible: boolean;
  marketplace: MarketplaceConfig;
  categoriesInfo: CategoriesInfo;
  isPetListingSearchEnabled: boolean;
}) => {
  const { filters, sort, page } = useListingsSearchCriteria();
  const form = useForm<NameForm>({ defaultValues: { name: searchTitle }, resolver });
  const begin = useEffectEvent(() => form.reset({ name: searchTitle }));
  useEffect(() => {
    if (visible) begin();
  }, [visible]);
  const [save, { loading }] = useSaveListingSavedSearchMutation({
    onCompleted: () => {
      successNotification('listings:saveSearchModal.success');
      onSuccess();
    },
    onError: graphqlErrorNotification,
  });

  const onSubmit = form.handleSubmit(({ name }) => {
    const criteria = { filters, sort, page };
    const search = { criteria, marketplace, categoriesInfo, isPetListingSearchEnabled };
    return save({ variables: { input: makeSavedSearchInput(name, search) } });
  });

  const { register, unregister, watch, setValue, formState } = form;
  return { loading, errors: formState.errors, register, unregister, watch, setValue, onSubmit };
};

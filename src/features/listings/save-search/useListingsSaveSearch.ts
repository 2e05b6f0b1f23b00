import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useLookBeforeResend } from '@/services/lost-answers/useLookBeforeResend';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { SaveListingSavedSearchInput } from '@/shared-common/schema.generated';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { makeSavedSearchInput } from './makeSavedSearchInput';
import { GetLatestSavedSearchesDocument, useSaveListingSavedSearchMutation } from './saveSearch.generated';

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
  const client = useApolloClient();
  const succeed = () => {
    // A list that stands open elsewhere doesn't know of it.
    client.cache.evict({ fieldName: 'getMySavedSearches' });
    successNotification('listings:saveSearchModal.success');
    onSuccess();
  };
  const [save, { loading }] = useSaveListingSavedSearchMutation({
    onCompleted: succeed,
    onError: graphqlErrorNotification,
  });
  const { resend, isLooking } = useLookBeforeResend(graphqlErrorNotification);

  const find = async ({ name, filters, petFilters }: SaveListingSavedSearchInput) => {
    const { data } = await client.query({
      query: GetLatestSavedSearchesDocument,
      fetchPolicy: 'network-only',
    });
    return data?.getMySavedSearches?.items?.find((saved) =>
      isSameValue([saved.name, saved.filters, saved.petFilters], [name, filters, petFilters]),
    );
  };

  const onSubmit = form.handleSubmit(({ name }) => {
    const criteria = { filters, sort, page };
    const search = { criteria, marketplace, categoriesInfo, isPetListingSearchEnabled };
    const input = makeSavedSearchInput(name, search);
    return resend(
      () => find(input),
      async (saved) => {
        if (!saved) return save({ variables: { input } });
        succeed();
        return undefined;
      },
    );
  });

  const { register, unregister, watch, setValue, formState } = form;
  return {
    loading: loading || isLooking,
    errors: formState.errors,
    register,
    unregister,
    watch,
    setValue,
    onSubmit,
  };
};

import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useAnnouncement } from '@/mobile-ui-library/useAnnouncement';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { makeListingsSeoMetadata } from '@/shared-frontend/search/texts/makeListingsSeoMetadata';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { categoriesInfo, marketplace } from '@/sites';
import { exists, t } from '@/translations/i18n';

type Props = {
  failure?: unknown;
  isRetrying?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Says that the current search found nothing, or that it failed. */
export const ListingsEmptyResults = ({ failure, isRetrying, style, children }: Props) => {
  const { filters } = useListingsSearchCriteria();
  const { notFound } = makeListingsSeoMetadata({
    t,
    categoriesInfo,
    filters,
    doesKeyExists: exists,
    marketplace,
  });
  const failureText = failure ? t(getFailureKey(failure, 'common:unknownErrorMobile')) : undefined;
  useAnnouncement(isRetrying ? undefined : failureText);
  const { title, description } = failureText ? { title: failureText, description: '' } : notFound;

  return (
    <View
      className="mx-300 mb-300 items-center rounded-[16px] bg-surface-primary px-400 pt-300 pb-400"
      style={style}
    >
      <BaseIcon svg name="EmptyBox" width={152} height={152} />
      <TextH5SemiBold role="heading" className="mt-200 text-center">
        {title}
      </TextH5SemiBold>
      {description ? (
        <TextPStandard className="mt-200 text-center text-content-secondary">{description}</TextPStandard>
      ) : null}
      {children}
    </View>
  );
};

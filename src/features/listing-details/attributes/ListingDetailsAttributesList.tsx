/*
 * Draws a listing's attributes as one flat run of label and value rows, in the order the hook
 * returns them. Each row is keyed by its attribute key, so keys must not repeat within the list.
 */
import { View } from 'react-native';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { AttributeRow } from './AttributeRow';
import { useListingDetailsAttributesList } from './useListingDetailsAttributesList';

export const ListingDetailsAttributesList = ({ listing }: { listing: ListingRecord }) => {
  const { list } = useListingDetailsAttributesList({ listing, translate: t, marketplace });
  return (
    <View>
      {list.map((attribute) => (
        <AttributeRow key={attribute.key} attribute={attribute} />
      ))}
    </View>
  );
};

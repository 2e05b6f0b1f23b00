/*
 * Stands in for an empty suggestion list. Loading wins over isNothingToShow, so nobody reads "not
 * found" while an answer is still on its way.
 */
import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { NotFound } from '@/mobile-ui-library/NotFound';

type Props = { loading: boolean; isNothingToShow: boolean };

export const LocationEmptyList = ({ loading, isNothingToShow }: Props) => {
  if (loading)
    return (
      <View className="p-400">
        <Spinner colorClassName="accent-green-500" />
      </View>
    );
  return isNothingToShow ? <NotFound style={{ paddingTop: 40 }} /> : null;
};

import { type StyleProp, type TextStyle, View } from 'react-native';
import { BaseIcon } from './icon/BaseIcon';
import { colors } from './theme/theme';

type Props = { rating: number; customStyles?: StyleProp<TextStyle> };

export const Rating = ({ rating, customStyles }: Props) => (
  <View testID="rating" role="img" aria-label={`${rating} / 5`} className="flex-row">
    {[1, 2, 3, 4, 5].map((star) => (
      <BaseIcon
        key={star}
        name={Math.round(rating) >= star ? 'StarFilled' : 'Star'}
        style={[{ fontSize: 16, color: colors['yellow-500'] }, customStyles]}
      />
    ))}
  </View>
);

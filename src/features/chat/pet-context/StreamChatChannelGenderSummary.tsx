/*
 * Draws a row with icon, number and word for each sex that is present among the pets.
 */
import { View } from 'react-native';
import { GenderIcon } from '@/features/listing-tile/GenderIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';

type Props = {
  numberOfMales: number;
  numberOfFemales: number;
  /** In words. */
  formattedMaleGender?: string;
  /**
   * Without its word a sex is left out, even if its number is above zero.
   */
  formattedFemaleGender?: string;
};

export const StreamChatChannelGenderSummary = ({
  numberOfMales,
  numberOfFemales,
  formattedMaleGender,
  formattedFemaleGender,
}: Props) => {
  // With 2 males and 0 females only the male entry is drawn. The order here is the order on
  // screen.
  const sexes = [
    { icon: 'Male', count: numberOfMales, label: formattedMaleGender },
    { icon: 'Female', count: numberOfFemales, label: formattedFemaleGender },
  ];
  return (
    <View className="flex-row flex-wrap gap-x-250">
      {sexes.map(({ icon, count, label }) =>
        count > 0 && label ? (
          <View key={icon} className="flex-row items-center">
            <GenderIcon icon={icon} />
            <TextH6SemiBold>
              {count} {label}
            </TextH6SemiBold>
          </View>
        ) : null,
      )}
    </View>
  );
};

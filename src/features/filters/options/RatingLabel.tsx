/*
 * Puts a rating and its text side by side. The `nativeID` sits on the text, not on the row, so a
 * control can name it as its label.
 */
import { View } from 'react-native';
import { Rating } from '@/mobile-ui-library/Rating';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';

type Props = { rating: number; label: string; nativeID?: string };

export const RatingLabel = ({ rating, label, nativeID }: Props) => (
  <View className="flex-row items-center gap-200">
    <Rating rating={rating} customStyles={{ fontSize: 20 }} />
    <TextPCaptionSemiBold nativeID={nativeID}>{label}</TextPCaptionSemiBold>
  </View>
);

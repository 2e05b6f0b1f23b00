import { Pressable } from 'react-native';
import type { PlacePrediction } from '@/services/places/useGeolocation';
import { TextPStandard } from '../text/TextPStandard';

type Props = { suggestion: PlacePrediction; onPress: (suggestion: PlacePrediction) => void };

export const LocationSuggestion = ({ suggestion, onPress }: Props) => {
  const { main_text, secondary_text } = suggestion.structured_formatting;
  return (
    <Pressable
      role="button"
      className="min-h-[48px] justify-center border-border-secondary border-b px-300 py-200 active:bg-grey-50"
      onPress={() => onPress(suggestion)}
    >
      <TextPStandard>{[main_text, secondary_text].filter(Boolean).join(' ')}</TextPStandard>
    </Pressable>
  );
};

import { get } from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { translatedFieldError } from '@/mobile-ui-library/form/fieldErrorText';
import { LiveRegion } from '@/mobile-ui-library/LiveRegion';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';

type Props = {
  /** May reach into a group: "media.images". */
  name: string;
  errors: object;
  style?: StyleProp<ViewStyle>;
};

/** The line that tells the error of a field. */
export const ErrorMessage = ({ name, errors, style }: Props) => {
  const text = translatedFieldError(get(errors, name));
  return (
    <View style={style}>
      <LiveRegion>{text ? <TextPCaption className="text-red-500">{text}</TextPCaption> : null}</LiveRegion>
    </View>
  );
};

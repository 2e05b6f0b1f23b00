import { get } from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { fieldErrorText } from '@/mobile-ui-library/form/fieldErrorText';
import { LiveRegion } from '@/mobile-ui-library/LiveRegion';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';

type Props = {
  /** May reach into a group: "media.images". */
  name: string;
  errors: object;
  /** For the field to name it as its description. */
  id?: string;
  style?: StyleProp<ViewStyle>;
};

/** The line that tells the error of a field. */
export const ErrorMessage = ({ name, errors, id, style }: Props) => {
  const text = fieldErrorText(get(errors, name));
  return (
    <View id={id} style={style}>
      <LiveRegion>{text ? <TextPCaption className="text-red-500">{text}</TextPCaption> : null}</LiveRegion>
    </View>
  );
};

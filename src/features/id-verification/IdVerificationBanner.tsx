import type { StyleProp, ViewStyle } from 'react-native';

type Props = { containerStyle?: StyleProp<ViewStyle> };

/** Holds the place of the notice about a person's identity check, which isn't here yet. */
export const IdVerificationBanner = (_props: Props) => null;

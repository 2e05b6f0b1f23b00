import { StyleSheet } from 'react-native';

/** What kits still ask of React Native, which has it no more. Can go once the Android check names nothing without it. */
export const mendPlatform = () => {
  const styles: { absoluteFill: object; absoluteFillObject?: object } = StyleSheet;
  styles.absoluteFillObject ??= styles.absoluteFill;
};

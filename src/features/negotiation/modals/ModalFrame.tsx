import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { BackButton } from '@/navigation/BackButton';

type Props = { children: ReactNode; footer: ReactNode; testID?: string };

/** One decision over the conversation: what it is about in the middle, the buttons at the thumb. */
export const ModalFrame = ({ children, footer, testID }: Props) => {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  return (
    <View testID={testID} className="flex-1 bg-surface-primary" style={{ paddingTop: top }}>
      <View className="h-[48px] flex-row items-center px-250">
        <BackButton onPress={() => navigation.goBack()} />
      </View>
      <ScrollView contentContainerClassName="grow justify-center px-400 pb-400">{children}</ScrollView>
      <ButtonBar isStacked isBare>
        {footer}
      </ButtonBar>
    </View>
  );
};

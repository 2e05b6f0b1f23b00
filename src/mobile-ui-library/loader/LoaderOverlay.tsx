import { useState } from 'react';
import { Modal, View } from 'react-native';
import { Spinner } from './Spinner';
import { useLoaderOverlay } from './useLoaderOverlay';

const cardShadow = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 4,
  elevation: 5,
};

export const LoaderOverlay = () => {
  const { isVisible } = useLoaderOverlay();
  // A modal costs every start, and most never show it. It stays then, to fade out.
  const [isNeeded, setIsNeeded] = useState(isVisible);
  if (isVisible && !isNeeded) setIsNeeded(true);
  if (!isNeeded) return null;
  return (
    <Modal
      visible={isVisible}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={() => {}}
    >
      <View className="flex-1 items-center justify-center bg-black/50">
        <View className="m-[20px] items-center rounded-[20px] bg-surface-primary p-[35px]" style={cardShadow}>
          <Spinner size="large" colorClassName="accent-brand" />
        </View>
      </View>
    </Modal>
  );
};

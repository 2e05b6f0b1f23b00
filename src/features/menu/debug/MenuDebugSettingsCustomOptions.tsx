import { View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { FeatureStorage } from '@/services/flags/FeatureStorage';
import { MenuDebugSettingsBox } from './MenuDebugSettingsBox';

type Flags = Readonly<Record<string, string>>;
type ListProps = { featureStorage: Flags; featureNameEnabled?: Flags };

const isFeatureEnabled = (name: string, flags?: Flags) => flags?.[name] === 'true';

const CustomOptionsList = ({ featureStorage, featureNameEnabled }: ListProps) =>
  Object.keys(featureStorage)
    .sort()
    .map((name) => {
      const isOn = isFeatureEnabled(name, featureNameEnabled);
      return (
        <View key={name} className="flex-row justify-between border-border-secondary border-b py-200">
          <TextPStandard className="max-w-[90%] shrink">{name}</TextPStandard>
          <TextH6SemiBold className={isOn ? 'text-success-dark' : 'text-error-dark'}>
            {isOn ? 'ON' : 'OFF'}
          </TextH6SemiBold>
        </View>
      );
    });

/** The flags as the flag service gave them. */
export const MenuDebugSettingsCustomOptions = () => {
  const flags = FeatureStorage.getFeatureFlags();
  return (
    <MenuDebugSettingsBox headerText="Custom options">
      <TextPStandard>
        Feature toggle storage: <TextH6SemiBold>remote</TextH6SemiBold>
      </TextPStandard>
      <View>
        <CustomOptionsList featureStorage={flags} featureNameEnabled={flags} />
      </View>
    </MenuDebugSettingsBox>
  );
};

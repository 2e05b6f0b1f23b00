/*
 * Draws two cards side by side, one to add a mother and one to add a father. Both call the same
 * onAdd with their own type, and the caller decides what follows.
 */
import { View } from 'react-native';
import { PressableCard } from '@/features/listing-tile/PressableCard';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { ParentType } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';

/**
 * The texts are translation keys, since this table is built once when the module loads; t turns
 * them into words on drawing. The type serves as the React key too, so each may appear only once.
 */
const buttons = [
  {
    type: ParentType.Mother,
    text: 'myAccount:profile.tabs.parents.addMother',
    testID: 'add-mother-button',
  },
  {
    type: ParentType.Father,
    text: 'myAccount:profile.tabs.parents.addFather',
    testID: 'add-father-button',
  },
];

export const PetParentAddButtons = ({ onAdd }: { onAdd: (type: ParentType) => void }) => (
  <View className="flex-row gap-250">
    {buttons.map(({ type, text, testID }) => (
      <View key={type} className="flex-1">
        <PressableCard
          role="button"
          testID={testID}
          className="flex-1 items-center gap-200 rounded-[8px] bg-surface-primary p-300"
          onPress={() => onAdd(type)}
        >
          <View className="size-[40px] items-center justify-center rounded-full bg-surface-background">
            <BaseIcon name="Paw" style={{ fontSize: 20, color: colors['color-brand'] }} />
          </View>
          <TextH6SemiBold className="text-center">{t(text)}</TextH6SemiBold>
        </PressableCard>
      </View>
    ))}
  </View>
);

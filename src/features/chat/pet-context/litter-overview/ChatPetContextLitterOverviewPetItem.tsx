/*
 * Draws one pet of the litter as a row that suits the way of choosing. When one pet is chosen the
 * whole row is a radio button with a checkmark; when several are, the row is plain and carries a
 * switch; when read-only, nothing can be pressed. A press or a switch hands just the pet's id to
 * the owner, and the selected state comes back through the pet.
 */
import { View } from 'react-native';
import { GenderIcon } from '@/features/listing-tile/GenderIcon';
import { PetStatusBadge } from '@/features/listing-tile/PetStatusBadge';
import { inTheFlow } from '@/mobile-ui-library/Badge';
import { BaseSwitch } from '@/mobile-ui-library/base/BaseSwitch';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { PetStatus } from '@/shared-common/enums/PetStatus';
import { ChatAvatar } from '../../ChatAvatar';
import type { PetListItem } from './petListItems';

type Props = {
  pet: PetListItem;
  isMultiSelectMode: boolean;
  isReadOnly: boolean;
  onSelect: (petId: string) => void;
};

export const ChatPetContextLitterOverviewPetItem = ({
  pet,
  isMultiSelectMode,
  isReadOnly,
  onSelect,
}: Props) => {
  const isTaken = pet.isReserved || pet.isRehomed;
  const hasSwitch = isMultiSelectMode && !isReadOnly;
  // The row itself is pressable only in single choice, and not for a reserved or rehomed pet. With
  // several to choose, the switch takes the presses instead.
  const isPressable = !isMultiSelectMode && !isReadOnly && !isTaken;
  const row = {
    testID: `litter-overview-pet-${pet.id}`,
    className: 'min-h-[72px] flex-row items-center gap-250 border-b border-border-secondary py-200',
  };
  // A taken pet shows no checkmark, even if selected. It keeps a switch only if it is also marked
  // as lost and the list can be changed.
  const content = (
    <>
      <ChatAvatar name={pet.name} image={pet.imageUrl} size="m" shape="square" />
      <View className="flex-1 gap-50">
        <TextH6SemiBold numberOfLines={1}>{pet.name}</TextH6SemiBold>
        <PetSecondaryInfo pet={pet} />
      </View>
      {(!isTaken || (hasSwitch && pet.isLost)) && (
        <PetSelectionIndicator pet={pet} hasSwitch={hasSwitch} onChange={() => onSelect(pet.id)} />
      )}
    </>
  );
  // Both forms share the row's test id and layout, so they look and are found alike.
  if (!isPressable) return <View {...row}>{content}</View>;
  return (
    <TouchableOpacity
      {...row}
      role="radio"
      aria-label={pet.name}
      aria-checked={pet.isSelected}
      onPress={() => onSelect(pet.id)}
    >
      {content}
    </TouchableOpacity>
  );
};

const PetSecondaryInfo = ({ pet }: { pet: PetListItem }) => {
  // Reserved comes first, so a pet with both marks is shown as reserved. Either badge takes the
  // place of price and sex.
  if (pet.isReserved) return <PetStatusBadge status={PetStatus.Reserved} containerStyle={badge} />;
  if (pet.isRehomed) return <PetStatusBadge status={PetStatus.Rehomed} containerStyle={badge} />;
  // Ternaries with null are used because an empty string left by && would be bare text outside a
  // text component.
  return (
    <View className="flex-row items-center gap-250">
      {pet.formattedPrice ? (
        <TextPCaptionSemiBold className="text-action-primary">{pet.formattedPrice}</TextPCaptionSemiBold>
      ) : null}
      {pet.gender ? (
        <View className="flex-row items-center">
          <GenderIcon icon={pet.genderIconName} />
          <TextPCaption className="text-content-secondary">{pet.gender}</TextPCaption>
        </View>
      ) : null}
    </View>
  );
};

/**
 * Declared below its use, which works because it is read only when a row renders, after the module
 * has loaded. Aligning to the start keeps the badge from stretching across the column.
 */
const badge = { ...inTheFlow, alignSelf: 'flex-start' } as const;

type IndicatorProps = { pet: PetListItem; hasSwitch: boolean; onChange: () => void };

const PetSelectionIndicator = ({ pet, hasSwitch, onChange }: IndicatorProps) => {
  // The switch's new value is not passed on: the owner gets the id and has to work out the
  // direction itself.
  if (hasSwitch) {
    return (
      <View>
        <BaseSwitch
          value={pet.isSelected}
          accessibilityLabel={pet.name}
          testId={`litter-overview-pet-switch-${pet.id}`}
          onValueChange={onChange}
        />
      </View>
    );
  }
  // Without a switch an unselected pet shows nothing, also in a read-only list.
  return pet.isSelected ? (
    <View testID={`litter-overview-pet-selected-${pet.id}`}>
      <BaseIcon name="Checkmark" style={{ fontSize: 24, color: colors['color-action-primary'] }} />
    </View>
  ) : null;
};

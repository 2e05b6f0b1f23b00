import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import type { IconName } from '@/mobile-ui-library/icon/iconComponentMap';
import { colors } from '@/mobile-ui-library/theme/theme';
import { marketplace } from '@/sites';

const categoryIcons: Record<string, IconName | undefined> = {
  pets: 'Dog',
  accessories: 'DogWalking',
  services: 'Scissors',
  equipment: 'HorseEquipment',
  riding_participation: 'HorseCoRider',
  properties: 'Property',
  'pets.horses': 'Horse',
  'pets.dogs': 'Dog',
  'pets.cats': 'Cat',
  'pets.reptiles': 'Reptiles',
  'pets.rabbits': 'Rabbits',
  'pets.livestock': 'Livestock',
  'pets.poultry': 'Poultry',
  'pets.birds': 'Birds',
  'pets.fish': 'Fish',
  'pets.invertebrates': 'Invertebrates',
  'pets.rodents': 'Rodents',
};

/** Nothing for what has no icon, such as a breed. */
export const CategoryIcon = ({ category }: { category: string }) => {
  const name = marketplace.categoryIcons[category] ?? categoryIcons[category];
  return name ? <BaseIcon name={name} style={{ fontSize: 48, color: colors['color-brand'] }} /> : null;
};

/*
 * Shows the user's pet parents in one of four ways, which getViewType picks from the list. Tiles
 * stand in rows of two, while both list views draw their rows with drawItem and share the one open
 * row. Editing and deleting are passed up to the caller with the animal concerned.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import type { OwnPetParent } from '../petParentParams';
import { PetParentsListItem } from './PetParentsListItem';
import { PetParentsListTile } from './PetParentsListTile';
import { getViewType, makeSections } from './petParentsLayout';

type Props = {
  petParents: OwnPetParent[];
  onEditPress: (petParent: OwnPetParent) => void;
  onDeletePress: (petParent: OwnPetParent) => void;
};

/**
 * Each even index starts a pair and each odd one adds nothing, as its item is already in the pair
 * before. Three items a, b, c give [a, b] and [c], and an empty list gives no pairs.
 */
const inPairs = <TItem,>(items: TItem[]) =>
  items.flatMap((item, index) => (index % 2 ? [] : [[item, ...items.slice(index + 1, index + 2)]]));

export const PetParentsList = ({ petParents, onEditPress, onDeletePress }: Props) => {
  // One id for the whole list, so opening the actions of one row closes those of another, also
  // across sections.
  const [openId, setOpenId] = useState<string>();
  // Binds the animal to both callbacks, so that tiles and rows can call them without arguments.
  const actionsOf = (petParent: OwnPetParent) => ({
    petParent,
    onEditPress: () => onEditPress(petParent),
    onDeletePress: () => onDeletePress(petParent),
  });
  // Pressing the open row closes it again, by setting the id back to undefined.
  const drawItem = (petParent: OwnPetParent) => (
    <PetParentsListItem
      key={petParent.id}
      {...actionsOf(petParent)}
      isActionsVisible={petParent.id === openId}
      onPress={() => setOpenId(petParent.id === openId ? undefined : petParent.id)}
    />
  );

  switch (getViewType(petParents)) {
    case 'empty':
      return (
        <View className="gap-100 rounded-[8px] bg-surface-primary p-300">
          <TextH4Small role="heading">{t('myAccount:profile.tabs.parents.title')}</TextH4Small>
          <TextPStandard>{t('myAccount:profile.tabs.parents.description')}</TextPStandard>
        </View>
      );
    // A last tile without a partner gets an empty View beside it, which takes up the other half;
    // alone it would have no neighbour to share the row with.
    case 'tile':
      return inPairs(petParents).map((pair) => (
        <View key={pair[0]?.id} className="flex-row gap-250">
          {pair.map((petParent) => (
            <PetParentsListTile key={petParent.id} {...actionsOf(petParent)} />
          ))}
          {pair.length === 1 && <View className="flex-1" />}
        </View>
      ));
    case 'list':
      return <View className="rounded-[8px] bg-surface-primary px-300">{petParents.map(drawItem)}</View>;
    // The test id of a section is its React key as well, so it must differ from section to
    // section.
    case 'listSectioned':
      return (
        <View className="gap-300 rounded-[8px] bg-surface-primary px-300 pt-300">
          {makeSections(petParents).map(({ testID, title, data }) => (
            <View key={testID} testID={testID}>
              <TextH6SemiBold role="heading" className="pb-200">
                {t(title)}
              </TextH6SemiBold>
              {data.map(drawItem)}
            </View>
          ))}
        </View>
      );
  }
};

/*
 * Holds the table that sorts attributes into groups, and the type of a group once it is ready to
 * draw. The table names attribute keys; the finished group carries formatted attributes and a
 * label in their place.
 */
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { PresentationalAttribute } from '@/shared-frontend/listings/presentationalAttributes';
import type { FormattedAttribute } from './formatListingAttributes';

export type AttributeGroup = {
  /**
   * Identifies the group and serves as its React key, so it has to be unique.
   */
  key: string;
  icon: string;
  label: string;
  /**
   * When left out, the group is drawn as label and value rows.
   */
  isBulletList?: boolean;
  /**
   * Formatted already, so the component draws them as they come.
   */
  attributes: FormattedAttribute[];
};

/** What each group takes in, in the order of the page. Everything else stays unsaid. */
export const attributeGroups = [
  {
    key: 'litter',
    icon: 'Paw',
    allowedAttributes: [
      Attribute.sex,
      Attribute.dateOfBirth,
      Attribute.readyToLeave,
      Attribute.generation,
      PresentationalAttribute.NumberOfPets,
      PresentationalAttribute.BreedLineage,
    ] as string[],
  },
  {
    key: 'health',
    icon: 'Health',
    isBulletList: true,
    allowedAttributes: [
      Attribute.healthChecked,
      Attribute.kennelRegistered,
      Attribute.microchipped,
      Attribute.vaccinations,
      Attribute.parentsHealthTested,
      Attribute.treatedForWorms,
      Attribute.registered,
    ] as string[],
  },
  {
    key: 'info',
    icon: 'Tooltip',
    allowedAttributes: [Attribute.isBreeder, Attribute.listingType] as string[],
  },
];

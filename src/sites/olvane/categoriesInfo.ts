import { type AttributeRow, makeCategoriesInfo } from '@/shared-common/catalogue/makeCategoriesInfo';
import { horseBreeds, horseCountries } from '@/sites/olvane/breeds';
import { horsePedigree, levelDressage, levelJumping } from '@/sites/petAttributes';

const subcategory = (options: string): AttributeRow => ({
  name: 'sub-category',
  options,
  isMainAttribute: true,
});

const listingType = (options: string): AttributeRow => ({ name: 'listingType', options });

const condition: AttributeRow = { name: 'condition', options: 'likeNew unused used worn' };

const genericSize: AttributeRow = { name: 'genericSize', options: 'xXS xS s m l xL xXL' };

const drivingGear = [subcategory('harness otherTrottingGear strollers wagons'), 'brand', condition, 'model'];

const property = [{ name: 'rooms' }, 'buildingYear', { name: 'hectars' }, { name: 'livingArea' }];

export const categoriesInfo = makeCategoriesInfo({
  pets: [listingType('forSale wanted')],
  'pets.horses': [
    'linkBlup',
    'linkTDB',
    'iDNumber',
    'name',
    { name: 'breed', options: horseBreeds },
    { name: 'birthYear' },
    {
      name: 'mainCategory',
      options: `
        academic allround breeding baroque endurance dressage eventing gallop showJumping icelandic driving
        otherDiscipline companion trotting show western workingEquitation
      `,
      isMainAttribute: true,
    },
    { name: 'height' },
    { name: 'gender', options: 'gelding mare stallion' },
    ...horsePedigree,
    levelJumping,
    levelDressage,
    { name: 'countryOfOrigin', options: horseCountries },
  ],
  accessories: [listingType('forSale')],
  'accessories.other': [
    subcategory('homeDecoration icelandic otherEquipment stableFenceFarm western'),
    'brand',
    condition,
    'model',
  ],
  'accessories.riderEquipment': [
    subcategory('boots coats helmets otherRidingCloths otherRidingGear pants securityVests'),
    'model',
    'brand',
    condition,
    genericSize,
    { name: 'bootSize', options: '29 30 31 32 33 34 35 36 37 38 39 40 41 42 43 44 45' },
    { name: 'helmetSize', options: '52 53 54 55 56 57 58 59 60 61' },
  ],
  'accessories.trotting': drivingGear,
  'accessories.carriage': drivingGear,
  'accessories.transport': [
    subcategory('horseBus horseTransport otherTransport'),
    'brand',
    condition,
    'model',
    'loadWeight',
    'totalWeight',
    'year',
  ],
  'accessories.horseEquipment': [
    subcategory(`
      bit bridle caparison otherHorseEquipment quilts saddleAccessories saddles shinGuard stirrups
    `),
    'brand',
    condition,
    'model',
    { name: 'bitSize', options: '105 110 115 120 125 130 135 140' },
    {
      name: 'saddleSize',
      options: '14inch 14p5inch 15inch 15p5inch 16inch 16p5inch 17inch 17p5inch 18inch 18p5inch 19inch',
    },
    { name: 'bridleCaparisonSize', options: 'cob full ponny shetland x-full' },
    { name: 'quiltSize', options: '60 70 80 90 95 100 105 115 120 125 130 135 140 145 150 155 160 165' },
    genericSize,
    {
      name: 'saddleCaparisonType',
      options: 'western gallop jumping allround iceland distance dressage otherType',
    },
    {
      name: 'quiltType',
      options: `
        anti-flyRug ridingRug outdoorRug neckRug rainRug sweatRug fleeceRug lumbarRug stableRug otherType
      `,
    },
    { name: 'bitType', options: 'looseRingSnaffle curbBit d-ringSnaffle otherType' },
    { name: 'saddleWidth', options: 'narrow normal wide extraWide extraExtraWide seamless' },
  ],
  properties: [listingType('forSale')],
  'properties.appartment': property,
  'properties.farm': property,
  'properties.land': property,
  services: [listingType('offered wanted')],
  'services.horse_corider': [],
  'services.horseBoarding': [],
  'services.breeding': [],
  'services.foderhast': [],
  'services.horseJobs': [],
  'services.horseService': [],
  'services.horseFeed': [],
  'services.horseRidesAndHolidays': [],
  'services.horseTraining': [],
  'services.looseHousing': [],
  'services.pasture': [],
  'services.summerHorse': [],
});

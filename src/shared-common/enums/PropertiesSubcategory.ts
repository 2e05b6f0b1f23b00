export const PropertiesSubcategory = {
  Appartment: 'properties.appartment',
  Farm: 'properties.farm',
  Land: 'properties.land',
} as const;
export type PropertiesSubcategory = (typeof PropertiesSubcategory)[keyof typeof PropertiesSubcategory];

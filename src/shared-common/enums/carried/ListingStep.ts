export const ListingStep = {
  Initial: 'Initial',
  Media: 'Media',
  MainAttribute: 'MainAttribute',
  Attributes: 'Attributes',
  GenealogyTree: 'GenealogyTree',
  Documents: 'Documents',
  GeneralInformation: 'GeneralInformation',
  Summary: 'Summary',
} as const;
export type ListingStep = (typeof ListingStep)[keyof typeof ListingStep];

import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import { PetStatus } from '@/shared-common/schema.generated';

export const makePetStatusKey = (status: string) => `petStatus:${status.toLowerCase()}`;

export const petStatus = {
  name: 'petStatus',
  renderAs: FilterRenderAs.CheckboxList,
  title: 'filters:petStatus',
  makeOptions: ({ translate }) =>
    [PetStatus.Available, PetStatus.Reserved].map((value) => ({
      label: translate(makePetStatusKey(value)),
      value,
    })),
  transformFilterToUrl: (value) => (Array.isArray(value) && value.length > 0 ? value : undefined),
  transformFilterToChips: (value, translate) =>
    (Array.isArray(value) ? value : []).map((status) => ({
      key: `petStatus-${status}`,
      label: translate(makePetStatusKey(String(status))),
      filterName: 'petStatus',
      value: status,
    })),
} satisfies FilterDefinition;

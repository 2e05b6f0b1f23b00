import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';

export const keyword = {
  name: 'keyword',
  renderAs: FilterRenderAs.Text,
  title: 'listings:keyword',
  placeholder: 'listings:keywordPlaceholder',
  minLength: 3,
  maxLength: 100,
  valueToFilter: String,
  transformFilterToUrl: (value) => (typeof value === 'string' ? value : undefined),
  transformFilterToChips: (value) =>
    typeof value === 'string' ? [{ key: 'keyword', label: value, filterName: 'keyword' }] : [],
} satisfies FilterDefinition;

import type { InputMaybe, PaginationInput } from '@/shared-common/schema.generated';

/** One page of a list, with the numbers that lead to the others. */
export const paged = <Item>(items: Item[], pagination?: InputMaybe<PaginationInput>) => {
  const { page, size } = pagination ?? { page: 1, size: 24 };
  const start = (page - 1) * size;
  return {
    items: items.slice(start, start + size),
    metadata: { page, size, total: items.length, totalPages: Math.ceil(items.length / size) },
  };
};

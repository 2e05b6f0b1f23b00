import { useEffect, useEffectEvent } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { useTypingPause } from '@/mobile-ui-library/useTypingPause';
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { filterApi } from '@/shared-frontend/search/filterApi';
import { useOnClearing } from './clearing';
import { makeRangeSchema } from './rangeSchema';

type Texts = Record<string, string>;
type Numbers = Record<string, number | null>;

type Options = {
  filterName: string;
  /** What the search holds. */
  filterValue: unknown;
  maxValue?: number;
  setFilter: (name: string, value: unknown) => void;
  marketplace: MarketplaceConfig;
};

/** The two ends of a range as people type them, kept in step with the search. */
export const useFiltersRange = ({ filterName, filterValue, maxValue, setFilter, marketplace }: Options) => {
  const fromName = `${filterName}From`;
  const toName = `${filterName}To`;

  const toTexts = (value: unknown): Texts => {
    const pair = filterApi.filterToValue(filterName, value, marketplace);
    const [from, to] = Array.isArray(pair) ? pair : [];
    return { [fromName]: String(from ?? ''), [toName]: String(to ?? '') };
  };

  const form = useForm<Texts, unknown, Numbers>({
    resolver: validationResolverFactory(makeRangeSchema({ fromName, toName, maxValue })),
    defaultValues: toTexts(filterValue),
    shouldFocusError: false,
  });

  const pause = useTypingPause('finish', 400);
  const fill = (value: unknown) => {
    for (const [name, text] of Object.entries(toTexts(value))) form.setValue(name, text);
    form.clearErrors();
  };
  const follow = useEffectEvent((value: unknown) => {
    // On a slow phone the next digit may be there before the last change is drawn.
    if (!pause.isWaiting()) fill(value);
  });
  useEffect(() => follow(filterValue), [filterValue]);
  useOnClearing(() => {
    pause.cancel();
    fill(undefined);
  });

  const onChange = (values: Numbers) => {
    const range = filterApi.valueToFilter(filterName, [values[fromName], values[toName]], { marketplace });
    // Another way to write the same range: the fields show how it was understood.
    if (isSameValue(range, filterValue)) fill(filterValue);
    else setFilter(filterName, range);
  };

  return { fromName, toName, form, pause, onChange };
};

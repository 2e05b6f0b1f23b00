/*
 * Turns one filter's view model into the component that draws it, chosen by renderAs. Most cases
 * pass the whole model on, while the switch gets three named fields, the radio list a bound
 * onClear and the text filter a validation schema built from its length limits. A renderAs without
 * a case throws while rendering, so a new kind of filter needs its own case here.
 */
import { FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { CategoryFilter } from './category/CategoryFilter';
import { HeightFilter } from './inputs/HeightFilter';
import { RangeFilter } from './inputs/RangeFilter';
import { SwitchFilter } from './inputs/SwitchFilter';
import { TextFilter } from './inputs/TextFilter';
import { LocationV3Filter } from './location/LocationV3Filter';
import type { FilterViewModel, TextViewModel } from './model/FilterViewModel';
import { CheckboxFilter } from './options/CheckboxFilter';
import { DropdownFilter } from './options/DropdownFilter';
import { RadioFilter } from './options/RadioFilter';

/**
 * Empty text becomes undefined before the length checks, so an emptied field doesn't fail
 * minLength. With a minLength of 3, "" passes and "be" is refused.
 */
const makeTextSchema = ({ name, minLength, maxLength }: TextViewModel) =>
  schemaBuilder.object().shape({
    [name]: schemaBuilder
      .string()
      .transform((text) => text || undefined)
      .min(minLength)
      .max(maxLength),
  });

/**
 * Of the filters drawn here, the radio list alone uses onClear. Left undefined, it stays undefined
 * there too, since the wrapper is built when there is something to call.
 */
type Props = { filter: FilterViewModel; onClear?: (name: string) => void };

export const FilterRenderer = ({ filter, onClear }: Props) => {
  switch (filter.renderAs) {
    case FilterRenderAs.Category:
      return <CategoryFilter {...filter} />;
    case FilterRenderAs.CheckboxList:
      return <CheckboxFilter {...filter} />;
    case FilterRenderAs.Switch:
      return <SwitchFilter name={filter.name} label={filter.label} title={filter.title} />;
    case FilterRenderAs.Location:
      return <LocationV3Filter {...filter} />;
    case FilterRenderAs.Range:
      return <RangeFilter {...filter} />;
    case FilterRenderAs.Height:
      return <HeightFilter {...filter} />;
    case FilterRenderAs.RadioList:
      return <RadioFilter {...filter} onClear={onClear && (() => onClear(filter.name))} />;
    case FilterRenderAs.Select:
      return <DropdownFilter {...filter} />;
    case FilterRenderAs.Text:
      return <TextFilter {...filter} validationSchema={makeTextSchema(filter)} />;
    default:
      throw new Error('Filter render as not supported!');
  }
};

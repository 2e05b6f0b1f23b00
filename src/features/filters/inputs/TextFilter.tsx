/*
 * Draws a text filter whose typed text reaches the search after a pause. The form holds what is on
 * screen and the search what is applied; write goes from form to search, show from outside to the
 * form. Both cancel the pending pause, so an older text can't follow later.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { AnySchema } from 'yup';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { useTypingPause } from '@/mobile-ui-library/useTypingPause';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import type { TextViewModel } from '../model/FilterViewModel';
import { FilterRow } from '../rows/FilterRow';
import { FilterTitle } from '../rows/FilterTitle';
import { useOnClearing } from './clearing';

type Props = Pick<TextViewModel, 'title' | 'name' | 'placeholder'> & { validationSchema?: AnySchema };

export const TextFilter = ({ title, name, placeholder, validationSchema }: Props) => {
  const { filters, setFilter } = useListingsSearchCriteria();
  const held = String(filters[name] ?? '');
  const form = useForm<Record<string, string>>({
    resolver: validationSchema && validationResolverFactory(validationSchema),
    defaultValues: { [name]: held },
  });
  // Text still waiting when the panel closes is written as well, not lost.
  const pause = useTypingPause('finish', 400);

  /** What this field itself has last written: its echo must not undo letters typed since. */
  const written = useRef(held);
  // written is set before the search changes, so the echo is recognised. Empty text removes the
  // filter. Validation only shows its message and doesn't hold the text back.
  const write = (text: string) => {
    pause.cancel();
    written.current = text;
    setFilter(name, text || undefined);
  };
  // Old errors go too, as they belonged to the replaced text.
  const show = (text: string) => {
    pause.cancel();
    written.current = text;
    form.setValue(name, text);
    form.clearErrors();
  };
  // After "bea" is written and "beag" typed, the echo "bea" equals written and changes nothing. If
  // others remove the keyword, "" differs and empties the field.
  const follow = useEffectEvent((text: string) => {
    if (text !== written.current) show(text);
  });
  useEffect(() => follow(held), [held]);
  // Text not yet written leaves held unchanged, so the effect above wouldn't notice the clearing.
  useOnClearing(() => show(''));

  // Leaving the field writes at once and trimmed: "be " becomes "be".
  return (
    <FilterRow>
      <FilterTitle testID={`filters-title-${name}`}>{title}</FilterTitle>
      <TextField
        {...form}
        name={name}
        error={form.formState.errors[name]}
        placeholder={placeholder}
        validateOnChange
        testID={`filters-${name}-input`}
        onChange={(text) => pause.wait(() => write(text))}
        onBlur={() => write(form.getValues(name).trim())}
        onClear={() => write('')}
      />
    </FilterRow>
  );
};

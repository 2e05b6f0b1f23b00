import type { Translate } from '@/shared-common/Translate';
import type { HighlightedValue } from '@/shared-frontend/listings/makeHighlightedAttributes';

export const SEX_KEY = { Male: 'common:male', Female: 'common:female' } as const;

/** The facts of a card as a screen reader says them after its title. */
export const describeFacts = (facts: readonly (HighlightedValue | null | undefined)[], t: Translate) =>
  facts
    .flatMap((fact) =>
      Array.isArray(fact) ? fact.map(({ icon, value }) => `${value} ${t(SEX_KEY[icon])}`) : fact || [],
    )
    .join(', ');

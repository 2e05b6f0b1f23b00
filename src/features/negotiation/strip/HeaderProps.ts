import type { NegotiationViewModel } from '../model/useNegotiation';
import type { HeaderEntry } from '../text-keys/makeNegotiationHeaderI18n';

export type HeaderProps = Omit<NegotiationViewModel, 'shouldPresentInitialStatus'> & {
  translations: HeaderEntry;
};

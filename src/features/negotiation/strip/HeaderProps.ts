/*
 * What each status header receives: the negotiation's view and the texts for its status.
 */
import type { NegotiationViewModel } from '../model/useNegotiation';
import type { HeaderEntry } from './makeNegotiationHeaderI18n';

export type HeaderProps = Omit<NegotiationViewModel, 'shouldPresentInitialStatus'> & {
  translations: HeaderEntry;
};

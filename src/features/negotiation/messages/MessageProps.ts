/*
 * Joins the negotiation's view model with one message and its translation keys, as props for the
 * cards.
 */
import type { NegotiationViewModel } from '../model/useNegotiation';
import type { MessageEntry } from './makeNegotiationMessageI18n';
import type { NegotiationMessageModel } from './useNegotiationMessage';

export type MessageProps<TTranslations = MessageEntry> = NegotiationViewModel & {
  message: NegotiationMessageModel;
  translations: TTranslations;
};

import type { NegotiationViewModel } from '../model/useNegotiation';
import type { MessageEntry } from '../texts/makeNegotiationMessageI18n';
import type { NegotiationMessageModel } from '../texts/useNegotiationMessage';

export type MessageProps<TTranslations = MessageEntry> = NegotiationViewModel & {
  message: NegotiationMessageModel;
  translations: TTranslations;
};

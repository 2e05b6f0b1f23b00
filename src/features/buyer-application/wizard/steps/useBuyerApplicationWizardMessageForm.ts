import { useForm } from '@/mobile-ui-library/form/useForm';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';

export type MessageAnswers = { aboutMe: string; preferredDate: string };

type Options = { onSubmit: (answers: MessageAnswers) => void; defaultValues?: Partial<MessageAnswers> };

const { object, string } = schemaBuilder;

export const makeBuyerApplicationWizardMessageSchema = () =>
  object({
    aboutMe: string(),
    preferredDate: string()
      .transform((text?: string) => text || undefined)
      .min(6)
      .max(5000),
  });

const resolver = validationResolverFactory<MessageAnswers>(makeBuyerApplicationWizardMessageSchema());

export const useBuyerApplicationWizardMessageForm = ({ onSubmit, defaultValues }: Options) => {
  const form = useForm<MessageAnswers>({
    resolver,
    mode: 'onBlur',
    defaultValues: { aboutMe: '', preferredDate: '', ...defaultValues },
    shouldFocusError: false,
  });
  // What is sent is what stands in the fields: the check leaves an empty one out.
  return { form, handleSubmit: form.handleSubmit(() => onSubmit(form.getValues())) };
};

import { View } from 'react-native';
import { getLocationValue } from '@/services/places/getLocationValue';
import { marketplace } from '@/sites';
import { RichText } from '@/translations/RichText';
import { withoutTags } from '@/translations/splitTags';
import { ControlBorder } from '../base/ControlBorder';
import { ControlNotes } from '../base/ControlNotes';
import { useControlDescription } from '../base/useControlDescription';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextPCaption } from '../text/TextPCaption';
import { TextPCaptionSemiBold } from '../text/TextPCaptionSemiBold';
import { TextPStandard } from '../text/TextPStandard';
import type { FormContract } from './FormContract';
import { fieldErrorText } from './fieldErrorText';
import { LocationButton } from './LocationButton';
import { useRegistration } from './useRegisterFormField';

type Props = Omit<FormContract, 'watch'> &
  Partial<Pick<FormContract, 'watch'>> & {
    placeholder?: string;
    description?: string;
    /** Opens the search for a place. */
    onPress?: () => void;
  };

const isFilled = (value: unknown) =>
  typeof value === 'string' ? value !== '' : Object.keys(value ?? {}).length > 0;

export const LocationField = ({
  name,
  register,
  unregister,
  watch,
  setValue,
  requires,
  error,
  placeholder,
  description,
  onPress,
}: Props) => {
  useRegistration({ name, register, unregister });
  const value = watch?.(name);
  const hasValue = isFilled(value);
  const text = getLocationValue(value, marketplace.listing.locationInputType) || placeholder;
  const raised = hasValue && placeholder;
  const textColor = !hasValue ? 'text-grey-500' : error ? 'text-red-500' : 'text-black';

  const errorText = fieldErrorText(error);
  const { notesId, described } = useControlDescription({
    'aria-required': requires?.(name),
    hasError: Boolean(error),
    errorMessage: errorText && withoutTags(errorText),
    description,
    isFilled: hasValue,
  });

  return (
    <View className="w-full">
      <View className="h-[50px] flex-row items-center rounded-[8px] border border-transparent">
        <TouchableOpacity
          {...described}
          role="button"
          aria-label={[placeholder, raised && text].filter(Boolean).join(', ')}
          className="h-full flex-1 justify-center pl-300"
          onPress={onPress}
        >
          {raised && (
            <TextPCaption className={`absolute top-100 left-300 ${error ? 'text-red-500' : 'text-grey-500'}`}>
              {placeholder}
            </TextPCaption>
          )}
          <TextPStandard numberOfLines={1} className={`${textColor} ${raised ? 'top-[10px]' : ''}`}>
            {text}
          </TextPStandard>
        </TouchableOpacity>
        <View className="px-300">
          <LocationButton
            value={value}
            onPress={(location) => {
              // No answer is no reason to lose the address that stands there.
              if (location) setValue(name, location, { shouldDirty: true, shouldValidate: Boolean(error) });
            }}
          />
        </View>
        <ControlBorder hasError={Boolean(error)} />
      </View>
      <ControlNotes
        id={notesId}
        errorMessage={
          errorText && (
            <RichText
              text={errorText}
              components={{ b: <TextPCaptionSemiBold className="text-red-500" /> }}
            />
          )
        }
        description={description}
      />
    </View>
  );
};

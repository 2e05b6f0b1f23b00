import { View } from 'react-native';
import { getLocationValue } from '@/services/places/getLocationValue';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { ControlBorder } from '../base/ControlBorder';
import { LiveRegion } from '../LiveRegion';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextPCaption } from '../text/TextPCaption';
import { TextPCaptionSemiBold } from '../text/TextPCaptionSemiBold';
import { TextPStandard } from '../text/TextPStandard';
import type { FieldError, FormContract } from './FormContract';
import { isRuleMessage } from './fieldErrorText';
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

  return (
    <View className="w-full">
      <View className="h-[50px] flex-row items-center rounded-[8px] border border-transparent">
        <TouchableOpacity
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
            onPress={(location) => {
              // No answer is no reason to lose the address that stands there.
              if (location) setValue(name, location, { shouldDirty: true });
            }}
          />
        </View>
        <ControlBorder hasError={Boolean(error)} />
      </View>
      {description ? (
        <TextPCaption className="mt-100 ml-300 text-grey-500">{description}</TextPCaption>
      ) : null}
      <LiveRegion>
        <LocationError error={error} />
      </LiveRegion>
    </View>
  );
};

const LocationError = ({ error }: { error?: FieldError }) => {
  const message = error?.message;
  if (!message) return null;
  return (
    <TextPCaption className="mt-100 ml-300 text-red-500">
      {isRuleMessage(message) ? (
        <RichText
          i18nKey={`validation:${message.key}`}
          components={{ b: <TextPCaptionSemiBold className="text-red-500" /> }}
        />
      ) : (
        typeof message === 'string' && t(message)
      )}
    </TextPCaption>
  );
};

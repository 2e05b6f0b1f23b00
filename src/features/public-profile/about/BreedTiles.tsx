/*
 * Turns breed values into a wrapping row of translated labels.
 */
import { View } from 'react-native';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { t } from '@/translations/i18n';

type Props = { breeds?: readonly (string | null)[] | null };

export const BreedTiles = ({ breeds }: Props) => {
  // Filters and translates in one pass: a null entry adds nothing, and an absent list gives no
  // names.
  const names = (breeds ?? []).flatMap((breed) => (breed ? [t(makeAttributeOptionKey(breed))] : []));
  // Checked after the filtering, so a list of nulls leaves no empty container either.
  if (!names.length) return null;
  // A name wider than the row is cut to one line, as the tile's height is fixed.
  return (
    <View testID="breed-tiles-container" className="flex-row flex-wrap gap-250">
      {names.map((name) => (
        <View
          key={name}
          testID={`breed-tile-${name}`}
          className="h-[24px] max-w-full justify-center rounded-[4px] bg-action-primary px-200"
        >
          <TextPCaptionSemiBold numberOfLines={1} className="text-content-invert">
            {name}
          </TextPCaptionSemiBold>
        </View>
      ))}
    </View>
  );
};

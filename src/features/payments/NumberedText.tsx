import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { RichText } from '@/translations/RichText';

type Props = { text: string; components?: ComponentProps<typeof RichText>['components'] };

/** A text whose lines may begin with numbers, which hang in a column of their own. */
export const NumberedText = ({ text, components = {} }: Props) => (
  <View className="gap-250">
    {text
      .split(/\s*\n\s*/)
      .filter(Boolean)
      .map((line) => {
        const [, number, rest = line] = line.match(/^(\d+\.)\s*(.*)$/) ?? [];
        return (
          <View key={line} className="flex-row gap-200">
            {number && <TextH6SemiBold className="w-[20px]">{number}</TextH6SemiBold>}
            <TextPStandard className="flex-1">
              <RichText text={rest} components={components} />
            </TextPStandard>
          </View>
        );
      })}
  </View>
);

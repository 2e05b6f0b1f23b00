import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { RichText } from '@/translations/RichText';

type Props = {
  text: string;
  components?: ComponentProps<typeof RichText>['components'];
  /** Sets the paragraphs before the numbers in the middle, under a heading. */
  isIntroduced?: boolean;
};

/** Some texts mark their paragraphs by two blanks. */
const betweenParagraphs = /\s*[\n\r]\s*| {2,}/;

const readLine = (line: string) => {
  const [, number, rest = line] = line.match(/^(\d+\.)\s*(.*)$/) ?? [];
  return { number, rest };
};

/** A text whose paragraphs may begin with numbers, which hang in a column of their own. */
export const NumberedText = ({ text, components = {}, isIntroduced = false }: Props) => {
  const lines = text.split(betweenParagraphs).filter(Boolean).map(readLine);
  const firstNumber = lines.findIndex(({ number }) => number);
  const introductionEnd = firstNumber < 0 ? lines.length : firstNumber;
  return (
    <View className="gap-250">
      {lines.map(({ number, rest }, index) => (
        <View key={rest} className="flex-row gap-200">
          {number && <TextH6SemiBold className="w-[20px]">{number}</TextH6SemiBold>}
          <TextPStandard
            className={
              isIntroduced && index < introductionEnd ? 'flex-1 text-center text-content-secondary' : 'flex-1'
            }
          >
            <RichText text={rest} components={components} />
          </TextPStandard>
        </View>
      ))}
    </View>
  );
};

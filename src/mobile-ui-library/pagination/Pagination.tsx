import { View } from 'react-native';
import { t } from '@/translations/i18n';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextH6SemiBold } from '../text/TextH6SemiBold';
import { PageArrow } from './PageArrow';
import { pageStrip } from './pageStrip';

type Props = { page: number; totalPages: number; onPageChange: (page: number) => void };

/** The page selector of paged lists. Pages count from 1. */
export const Pagination = ({ page, totalPages, onPageChange }: Props) => {
  if (totalPages <= 1) return null;
  return (
    <View role="navigation" className="flex-row items-center justify-center gap-200">
      <PageArrow direction="left" disabled={page <= 1} onPress={() => onPageChange(page - 1)} />
      <View className="shrink flex-row items-center rounded-full bg-surface-primary px-200">
        {pageStrip(page, totalPages).map((entry) =>
          typeof entry === 'number' ? (
            <TouchableOpacity
              key={entry}
              role="button"
              aria-label={`${t('common:page')} ${entry}`}
              aria-selected={entry === page}
              className={`w-600 shrink items-center justify-center rounded-full ${entry === page ? 'h-[38px]' : 'h-600'}`}
              onPress={() => onPageChange(entry)}
            >
              <TextH6SemiBold className={entry === page ? 'text-grey-700' : 'text-green-500'}>
                {entry}
              </TextH6SemiBold>
            </TouchableOpacity>
          ) : (
            <TextH6SemiBold key={entry} className="w-[24px] shrink text-center text-green-500">
              ...
            </TextH6SemiBold>
          ),
        )}
      </View>
      <PageArrow direction="right" disabled={page >= totalPages} onPress={() => onPageChange(page + 1)} />
    </View>
  );
};

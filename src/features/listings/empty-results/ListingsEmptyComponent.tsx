import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { ListingsEmptyResults } from './ListingsEmptyResults';

type Props = {
  loading: boolean;
  /** Of a search that has no result. */
  error?: unknown;
  refreshing: boolean;
  onRefresh: () => void;
  onSaveSearchPress: () => void;
};

/** What the results list shows in place of cards. */
export const ListingsEmptyComponent = ({
  loading,
  error,
  refreshing,
  onRefresh,
  onSaveSearchPress,
}: Props) => {
  if (loading) return null;
  if (error) {
    return (
      <ListingsEmptyResults failure={error} isRetrying={refreshing}>
        <Button size="large" className="mt-300 self-stretch" loading={refreshing} onPress={onRefresh}>
          {t('common:tryAgain')}
        </Button>
      </ListingsEmptyResults>
    );
  }
  return (
    <ListingsEmptyResults>
      <Button
        variant="secondary"
        size="large"
        className="mt-300 self-stretch"
        icon={({ color, size, isPressed }) => (
          <BaseIcon
            name="Heart"
            style={{ color: isPressed ? color : colors['yellow-900'], fontSize: size }}
          />
        )}
        onPress={onSaveSearchPress}
      >
        {t('listings:saveSearch')}
      </Button>
    </ListingsEmptyResults>
  );
};

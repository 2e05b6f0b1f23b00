import { View } from 'react-native';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { t } from '@/translations/i18n';
import { AlertText } from './AlertText';
import { Button } from './button/Button';
import { BaseIcon } from './icon/BaseIcon';

type Props = { failure: unknown; isRetrying?: boolean; onRetry: () => void };

/** Stands where a page would, had its data arrived. An empty result has `NotFound`. */
export const LoadFailed = ({ failure, isRetrying, onRetry }: Props) => (
  <View className="grow items-center justify-center gap-300 px-300 pb-[60px]">
    <BaseIcon svg name="EmptyBox" />
    <AlertText
      className="text-center"
      text={t(getFailureKey(failure, 'common:unknownErrorMobile'))}
      isOutdated={isRetrying}
    />
    <Button size="large" loading={isRetrying} onPress={onRetry}>
      {t('common:tryAgain')}
    </Button>
  </View>
);

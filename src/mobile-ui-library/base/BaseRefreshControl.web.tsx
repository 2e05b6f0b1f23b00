import { Pressable, type RefreshControlProps, View } from 'react-native';
import { t } from '@/translations/i18n';
import { Spinner } from '../loader/Spinner';

/** Browsers can't pull a list: a handle at its top takes that place, for the mouse and the keyboard. */
export const BaseRefreshControl = ({ refreshing, onRefresh, style, children }: RefreshControlProps) => (
  <View style={[{ flex: 1 }, style]}>
    {children}
    <View pointerEvents="box-none" className="absolute inset-x-0 top-0 z-10 items-center">
      {refreshing ? (
        <View className="mt-200 rounded-full bg-surface-primary p-200">
          <Spinner colorClassName="accent-brand" />
        </View>
      ) : (
        <Pressable
          role="button"
          aria-label={t('common:refresh')}
          onPress={() => onRefresh?.()}
          className="h-[10px] w-[48px] items-center justify-center opacity-0 hover:opacity-100 focus:opacity-100"
        >
          <View className="h-100 w-full rounded-full bg-grey-300" />
        </Pressable>
      )}
    </View>
  </View>
);

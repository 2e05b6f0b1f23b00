import type { ReactNode } from 'react';
import { type AccessibilityProps, View } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import type { ImageSource } from '@/mobile-ui-library/images/useImageSource';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

type Props = {
  source?: ImageSource;
  isVideoThumbnail?: boolean;
  /** What it is called when it is read out. */
  name: string;
  onRemove?: () => void;
  isRemovalRed?: boolean;
  /** What can be done with the picture without dragging it. */
  actions?: Pick<AccessibilityProps, 'accessibilityActions' | 'onAccessibilityAction'>;
  children?: ReactNode;
};

/** A square picture with its badges and the button that takes it away. */
export const MediaTile = ({
  source,
  isVideoThumbnail,
  name,
  onRemove,
  isRemovalRed,
  actions,
  children,
}: Props) => (
  <View className="size-full overflow-hidden rounded-[8px] bg-surface-secondary">
    {/* Browsers would take a drag for one of the picture itself. */}
    <View accessible accessibilityLabel={name} {...actions} pointerEvents="box-only" className="size-full">
      <BaseImage
        className="size-full"
        source={source}
        isVideoThumbnail={isVideoThumbnail}
        accessibilityLabel={name}
      />
      {children}
    </View>
    {onRemove && (
      <TouchableOpacity
        role="button"
        aria-label={`${t('common:clear')}: ${name}`}
        className={`absolute top-100 right-100 size-[32px] items-center justify-center rounded-full ${
          isRemovalRed ? 'bg-red-500' : 'bg-surface-primary'
        }`}
        onPress={onRemove}
      >
        <BaseIcon
          name="Close"
          style={{ fontSize: 16, color: isRemovalRed ? colors.white : colors['grey-900'] }}
        />
      </TouchableOpacity>
    )}
  </View>
);

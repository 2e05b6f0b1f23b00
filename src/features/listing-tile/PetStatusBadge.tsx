import type { StyleProp, ViewStyle } from 'react-native';
import { Badge } from '@/mobile-ui-library/Badge';
import type { PetStatus } from '@/shared-common/enums/PetStatus';
import { makePetStatusKey } from '@/shared-common/filters/petStatusFilter';
import { t } from '@/translations/i18n';
import { getPetStatusBadge } from './getPetStatusBadge';

type Props = { status: PetStatus; containerStyle?: StyleProp<ViewStyle> };

export const PetStatusBadge = ({ status, containerStyle }: Props) => {
  const { textColor, backgroundColor } = getPetStatusBadge(status);
  return (
    <Badge
      status={t(makePetStatusKey(status))}
      color={textColor}
      bgColor={backgroundColor}
      containerStyle={containerStyle}
    />
  );
};

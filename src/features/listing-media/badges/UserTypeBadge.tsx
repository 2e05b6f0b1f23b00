import type { StyleProp, ViewStyle } from 'react-native';
import type { SellerStanding } from '@/shared-frontend/users/sellerStanding';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { Badge } from '../Badge';
import { getUserTypeBadge } from '../getUserTypeBadge';

type Props = { user: SellerStanding; style?: StyleProp<ViewStyle> };

/** The seller's marks of trust, side by side in the row that holds them. */
export const UserTypeBadge = ({ user, style }: Props) =>
  getUserTypeBadge(user, t, marketplace).map(({ key, ...badge }) => (
    <Badge key={key} {...badge} style={style} />
  ));

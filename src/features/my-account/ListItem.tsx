import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { NewFeatureBadge } from './NewFeatureBadge';

type Props = { text: string; onPress: () => void; testID?: string; showNewBadge?: boolean };

export const ListItem = ({ text, onPress, testID, showNewBadge = false }: Props) => (
  <TouchableOpacity
    role="button"
    className="h-[50px] flex-row items-center justify-between border-border-secondary border-b"
    onPress={onPress}
    testID={testID}
  >
    <TextH6SemiBold>{text}</TextH6SemiBold>
    {showNewBadge && <NewFeatureBadge />}
  </TouchableOpacity>
);

import { Button } from '@/mobile-ui-library/button/Button';

type Props = {
  primaryTitle: string;
  primaryDisabled?: boolean;
  primaryLoading?: boolean;
  onPrimaryPress?: () => void;
  cancelTitle?: string;
  onCancelPress?: () => void;
};

export const ActionButtons = ({
  primaryTitle,
  primaryDisabled = false,
  primaryLoading = false,
  onPrimaryPress,
  cancelTitle,
  onCancelPress,
}: Props) => (
  <>
    <Button size="large" disabled={primaryDisabled} loading={primaryLoading} onPress={onPrimaryPress}>
      {primaryTitle}
    </Button>
    {cancelTitle && onCancelPress && (
      <Button variant="ghost-primary" onPress={onCancelPress}>
        {cancelTitle}
      </Button>
    )}
  </>
);

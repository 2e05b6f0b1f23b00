/*
 * Shows the pets of a litter in a bottom sheet and lets the reader choose which of them the
 * conversation is about. The exported modal wraps a view whose logic comes from a hook: it works
 * out who is the seller, adds the channel to what is reported, and tells a confirmation from a
 * dismissal. The view turns the state of the logic into a spinner, a failure or the list. Closing
 * passes through the wrapper, so it can be reported before the owner hears of it.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { View } from 'react-native';
import { BottomModal } from '@/mobile-ui-library/base/BottomModal';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { ChatPetContextLitterOverviewPetItem } from './ChatPetContextLitterOverviewPetItem';
import { ChatPetContextLitterOverviewSummary } from './ChatPetContextLitterOverviewSummary';
import { LitterOverviewFooter } from './LitterOverviewFooter';
import type { ConfirmedOverview, DismissedOverview, ToggledPet } from './litterOverviewEvents';
import type { LitterOverviewProps } from './useChatPetContextLitterOverview';
import { useChatPetContextLitterOverviewMobileLogic } from './useChatPetContextLitterOverviewMobileLogic';

type Logic = ReturnType<typeof useChatPetContextLitterOverviewMobileLogic>;
/**
 * Within the sheet onClose says whether a change is pending; the owner's onClose further down
 * takes nothing.
 */
type ViewProps = LitterOverviewProps & { visible: boolean; onClose: (hasPendingChange: boolean) => void };

const HIT_SLOP = { top: 12, right: 12, bottom: 12, left: 12 };

const LitterOverviewView = ({ visible, onClose, listing, ...logic }: ViewProps & Logic) => {
  // The system's close request, the cross and the footer all end here, so each reports a pending
  // change alike.
  const close = () => onClose(logic.hasPendingChange);
  // Loading outranks a failure, and a failure outranks the content, so just one of the three is
  // shown. The footer stays in each case.
  return (
    <BottomModal
      visible={visible}
      noHeader
      title={listing.title}
      onRequestClose={close}
      footer={<LitterOverviewFooter {...logic} onClose={close} />}
    >
      <TouchableOpacity
        role="button"
        aria-label={t('common:close')}
        testID="litter-overview-close"
        hitSlop={HIT_SLOP}
        className="mb-250 self-start"
        onPress={close}
      >
        <BaseIcon name="Close" />
      </TouchableOpacity>
      {logic.loading && (
        <View testID="litter-overview-loading" className="items-center py-500">
          <Spinner size="large" colorClassName="accent-brand" />
        </View>
      )}
      {!logic.loading && logic.failure && <LoadFailed failure={logic.failure} onRetry={logic.retry} />}
      {!logic.loading && !logic.failure && (
        <View testID="litter-overview-content" className="gap-400 pb-200">
          <ChatPetContextLitterOverviewSummary summary={logic.summary} />
          {logic.petListItems.length > 0 && (
            <View>
              <TextH6SemiBold role="heading" className="text-content-secondary">
                {t(logic.petListHeadingKey)}
              </TextH6SemiBold>
              {logic.petListItems.map((pet) => (
                <ChatPetContextLitterOverviewPetItem
                  key={pet.id}
                  pet={pet}
                  isMultiSelectMode={logic.isMultiPetMode}
                  isReadOnly={logic.isReadOnly}
                  onSelect={logic.handlePetSelect}
                />
              ))}
            </View>
          )}
        </View>
      )}
    </BottomModal>
  );
};

/** Its logic can be replaced. */
const LitterOverview = withLogic<Logic, ViewProps>(
  useChatPetContextLitterOverviewMobileLogic,
  LitterOverviewView,
);

/**
 * The left-out props are either worked out by the wrapper or offered again with other arguments.
 */
type Props = Omit<
  ComponentProps<typeof LitterOverview>,
  'isSeller' | 'onClose' | 'onConfirmed' | 'onPetToggled'
> & {
  onClose: () => void;
  currentUserId: string;
  onConfirmed?: (overview: ConfirmedOverview) => void;
  onPetToggled?: (change: ToggledPet) => void;
  /** Hears of every closing but the one that follows a confirmation. */
  onDismissed?: (overview: DismissedOverview) => void;
};

/** The pets of a litter, and which of them the conversation is about. Mount it anew for each opening. */
export const ChatPetContextLitterOverviewModal = ({
  onClose,
  currentUserId,
  onConfirmed,
  onPetToggled,
  onDismissed,
  ...props
}: Props) => {
  const { channelId, currentPetIds, listing } = props;
  // Set once when mounted. If the modal stayed mounted between openings, the time reported would
  // run from the first.
  const [openedAtMs] = useState(() => Date.now());
  // A ref, because the close handler must see the new value at once, without waiting for a render.
  const isConfirmed = useRef(false);
  const isSeller = listing.userId === currentUserId;
  return (
    <LitterOverview
      {...props}
      isSeller={isSeller}
      onConfirmed={({ selectedPetIds }) => {
        // Set before anything else, so that a close from the view after this is not reported as a
        // dismissal too.
        isConfirmed.current = true;
        // Carries the pets from before as well as the new choice, so the receiver can work out
        // what was added and removed.
        onConfirmed?.({ channelId, currentPetIds, selectedPetIds });
        onClose();
      }}
      onPetToggled={(change) => onPetToggled?.({ channelId, ...change })}
      onClose={(hasPendingChange) => {
        // The owner is told to close either way; only the report is skipped after a confirmation.
        if (!isConfirmed.current) onDismissed?.({ channelId, hasPendingChange, isSeller, openedAtMs });
        onClose();
      }}
    />
  );
};

import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { UserReportModalComponent } from './report/UserReportModalComponent';
import { type ReportSubject, useUserReport } from './report/useUserReport';

type Props = { subject: ReportSubject; visible: boolean; onClose: () => void };

/** Reports a person to the marketplace, from a conversation or a profile. Every opening starts anew. */
export const UserReportModal = ({ subject, visible, onClose }: Props) => {
  const notification = useNotification();
  const report = useUserReport({ subject, visible, notification, onSuccess: onClose });
  return <UserReportModalComponent {...report} subject={subject} visible={visible} onClose={onClose} />;
};

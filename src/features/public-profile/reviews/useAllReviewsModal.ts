import { useState } from 'react';
import type { ProfileUser } from '../ProfileUser';

/** Whose reviews are shown in full. */
export const useAllReviewsModal = () => {
  const [user, setUser] = useState<ProfileUser | null>(null);
  return {
    isVisible: user !== null,
    user,
    showAllReviewsModal: (shown: ProfileUser) => setUser(shown),
    hideAllReviewsModal: () => setUser(null),
  };
};

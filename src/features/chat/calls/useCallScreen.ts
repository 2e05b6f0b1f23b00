import { useEffect } from 'react';
import { onceInFront } from '@/platform/appState';
import { askForCallPermissions } from '@/platform/callPermissions';
import { callScreen } from '@/platform/callScreen';
import { useRestartHold } from '@/services/updates/useRestartHold';
import { useCallFacts } from './useCallFacts';

/** A call rings and runs over the lock, too; whoever is called is asked for what it needs while it rings. */
export const useCallScreen = () => {
  const { call, state, isCaller } = useCallFacts();
  useEffect(() => {
    callScreen.showOverLock(true);
    return () => callScreen.showOverLock(false);
  }, []);
  useRestartHold(true);

  const wanted = state === 'ringing' && !isCaller ? call?.type : undefined;
  useEffect(() => {
    if (!wanted) return;
    let isRinging = true;
    onceInFront(() => {
      if (isRinging) askForCallPermissions(wanted);
    });
    return () => {
      isRinging = false;
    };
  }, [wanted]);
};

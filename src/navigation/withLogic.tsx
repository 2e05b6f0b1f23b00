import type { ComponentType } from 'react';

/** A screen over the hook that loads and decides. Whoever shows the screen may bring another. */
export const withLogic = <TLogic extends object>(
  useDefaultLogic: () => TLogic,
  View: ComponentType<TLogic>,
) =>
  function ScreenWithLogic({ useLogic = useDefaultLogic }: { useLogic?: () => TLogic }) {
    return <View {...useLogic()} />;
  };

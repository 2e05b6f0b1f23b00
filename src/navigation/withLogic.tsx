import type { ComponentType } from 'react';

/** A screen or dialog over the hook that loads and decides. Whoever shows it may bring another hook. */
export const withLogic = <TLogic extends object, TProps extends object = object>(
  useDefaultLogic: (props: TProps) => TLogic,
  View: ComponentType<TLogic & TProps>,
) =>
  function ViewWithLogic(props: TProps & { useLogic?: (props: TProps) => TLogic }) {
    const { useLogic = useDefaultLogic } = props;
    return <View {...props} {...useLogic(props)} />;
  };

/*
 * Renders a radio list as an `OptionsSelection` row, which opens the options elsewhere.
 */
import type { RadioListViewModel } from '../model/FilterViewModel';
import { OptionsSelection } from './OptionsSelection';

type Props = Omit<RadioListViewModel, 'variant'> & { onClear?: () => void };

export const RadioFilter = (props: Props) => <OptionsSelection {...props} />;

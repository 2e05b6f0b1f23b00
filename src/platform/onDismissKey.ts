import { onSystemBack } from './systemBack';

/** Calls back when people want what lies open on top to go: Android's way back. Returns what ends that. */
export const onDismissKey = onSystemBack;

import { EmptyPlace } from '@/navigation/EmptyPlace';

/** Keeps its route names beside itself, once it has screens. */
export const PaymentsStack = () => <EmptyPlace />;

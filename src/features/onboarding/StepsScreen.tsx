import { EmptyPlace } from '@/navigation/EmptyPlace';

export const StepsScreen = () => <EmptyPlace />;

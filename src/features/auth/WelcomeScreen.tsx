import { EmptyPlace } from '@/navigation/EmptyPlace';

export const WelcomeScreen = () => <EmptyPlace />;

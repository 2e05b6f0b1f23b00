import { ChatSkeleton } from '@/features/chat/ChatSkeleton';
import { lazyPart } from '@/navigation/lazyPart';

// Everything but the tabs' first screen stands outside of what a browser reads before it shows the app.
export const StepsScreen = lazyPart(
  async () => (await import('@/features/onboarding/StepsScreen')).StepsScreen,
);
export const WelcomeScreen = lazyPart(
  async () => (await import('@/features/auth/WelcomeScreen')).WelcomeScreen,
);
export const AuthStack = lazyPart(async () => (await import('@/features/auth/AuthStack')).AuthStack);
export const FiltersStack = lazyPart(
  async () => (await import('@/features/filters/FiltersStack')).FiltersStack,
);
export const MenuStack = lazyPart(async () => (await import('@/features/menu/MenuStack')).MenuStack);
export const PaymentsStack = lazyPart(
  async () => (await import('@/features/payments/PaymentsStack')).PaymentsStack,
);
export const ConfirmCollectionStack = lazyPart(
  async () => (await import('@/features/payments/ConfirmCollectionStack')).ConfirmCollectionStack,
);
export const BuyerVasStack = lazyPart(
  async () => (await import('@/features/premium-membership/BuyerVasStack')).BuyerVasStack,
);
export const PayByPinStack = lazyPart(
  async () => (await import('@/features/pay-by-pin/PayByPinStack')).PayByPinStack,
);
export const BuyerApplicationWizardStack = lazyPart(
  async () =>
    (await import('@/features/buyer-application/BuyerApplicationWizardStack')).BuyerApplicationWizardStack,
);
export const StreamChatStack = lazyPart(
  async () => (await import('@/features/chat/StreamChatStack')).StreamChatStack,
  { fallback: <ChatSkeleton /> },
);
export const SavedStack = lazyPart(async () => (await import('@/features/saved/SavedStack')).SavedStack);
export const MyAccountStack = lazyPart(
  async () => (await import('@/features/my-account/MyAccountStack')).MyAccountStack,
);
export const GalleryScreen = lazyPart(
  async () => (await import('@/features/gallery/GalleryScreen')).GalleryScreen,
);

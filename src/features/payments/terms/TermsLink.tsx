import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ROOT_ROUTE } from '@/navigation/routes';
import { PAYMENTS_ROUTE } from '../paymentsRoutes';
import { TextLink } from '../TextLink';

export const TermsLink = ({ children }: { children?: ReactNode }) => {
  const navigation = useNavigation();
  return (
    <TextLink
      className="text-blue-500 underline"
      onPress={() => navigation.navigate(ROOT_ROUTE.Payments, { screen: PAYMENTS_ROUTE.PaymentTermsWebPage })}
    >
      {children}
    </TextLink>
  );
};

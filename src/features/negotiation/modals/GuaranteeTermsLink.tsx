import type { ReactNode } from 'react';
import { TextLink } from '@/features/payments/TextLink';
import { openLink } from '@/services/links/openLink';

export const GuaranteeTermsLink = ({ children, link }: { children?: ReactNode; link?: string }) => (
  <TextLink onPress={() => openLink(link, { errorName: 'GuaranteeTermsLinkError' })}>{children}</TextLink>
);

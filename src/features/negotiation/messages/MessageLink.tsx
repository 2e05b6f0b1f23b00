import type { ReactNode } from 'react';
import { TextLink } from '@/features/payments/TextLink';
import { openLink } from '@/services/links/openLink';

type Props = { children?: ReactNode; link?: string };

/** A link within a text, to one of the site's outside pages. */
export const MessageLink = ({ children, link }: Props) => (
  <TextLink onPress={() => openLink(link, { errorName: 'MessageLinkError' })}>{children}</TextLink>
);

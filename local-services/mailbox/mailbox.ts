import { escapeHtml, page } from '../http/answers';
import type { Service } from '../http/Service';

/** All letters and text messages that would have been sent, newest first. */
export const mailbox: Service = (_request, { messages }) => {
  const rows = [...messages].reverse().map(({ to, subject, code, link }) => {
    const content = link
      ? `<a href="${escapeHtml(link)}">${escapeHtml(link)}</a>`
      : `<strong>${escapeHtml(code ?? '')}</strong>`;
    return `<p>${escapeHtml(to)}<br>${escapeHtml(subject)}: ${content}</p>`;
  });
  return page('Mailbox', rows.join('<hr>') || '<p>No messages yet.</p>');
};

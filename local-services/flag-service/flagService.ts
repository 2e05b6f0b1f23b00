import { json } from '../http/answers';
import type { Service } from '../http/Service';

/** The front-end API of the flag service: only what is on is listed. Metrics are taken and dropped. */
export const flagService: Service = (request, { flags, variants }) => {
  if (new URL(request.url).pathname.includes('/client/')) return json({}, 202);
  const off = { name: 'disabled', enabled: false };
  const toggles = [
    ...Object.keys(flags)
      .filter((name) => flags[name])
      .map((name) => ({ name, variant: off })),
    ...Object.entries(variants).map(([name, variant]) => ({
      name,
      variant: { name: variant, enabled: true },
    })),
  ];
  return json({ toggles: toggles.map((toggle) => ({ ...toggle, enabled: true, impressionData: false })) });
};

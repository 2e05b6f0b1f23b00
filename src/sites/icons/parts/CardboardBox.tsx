// Made by scripts/drawings.mjs from assets/drawings/parts/CardboardBox.svg: change it there.
import { Path } from 'react-native-svg';

/**
 * Draws an open box. The translucent shade darkens the front's right half, from x 160 to 250, and
 * the flaps come last so they cover the top of both.
 */
export const CardboardBox = () => (
  <>
    <Path fill="#e1b878" d="M70 176H250V268A14 14 0 0 1 236 282H84A14 14 0 0 1 70 268Z" />
    <Path fill="#b0a082" opacity={0.55} d="M160 176H250V268A14 14 0 0 1 236 282H160Z" />
    <Path fill="#ebcea1" d="M70 176 40 204C37 207 39 212 43 212H150L160 176Z" />
    <Path fill="#e5c189" d="M250 176 280 204C283 207 281 212 277 212H170L160 176Z" />
  </>
);

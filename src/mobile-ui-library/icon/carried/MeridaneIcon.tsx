import { drawGlyph, type Props } from '../drawGlyph';

/** A glyph of the app's icon font, in a box as high as the glyph. Nothing for a name without a glyph. */
export const MeridaneIcon = (props: Props) => drawGlyph(props);

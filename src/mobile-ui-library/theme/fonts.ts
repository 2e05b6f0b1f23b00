const style = <TFamily extends string, TWeight extends '400' | '500' | '600'>(
  fontFamily: TFamily,
  fontWeight: TWeight,
  fontSize: number,
  lineHeight: number,
) => ({ fontFamily, fontSize, fontStyle: 'normal' as const, fontWeight, lineHeight });

/** The ten text styles. A family's name is the name of its file. */
export const fonts = {
  h1PalmExtra: style('Spoof-SemiBold', '500', 32, 36),
  h2PalmBig: style('Spoof-SemiBold', '500', 26, 32),
  h3PalmMedium: style('Spoof-SemiBold', '500', 20, 24),
  h4Small: style('Spoof-SemiBold', '500', 20, 24),
  h5SemiBold: style('WorkSans-SemiBold', '600', 18, 24),
  h5Regular: style('WorkSans-Regular', '400', 18, 22),
  pStandard: style('WorkSans-Regular', '400', 15, 20),
  h6SemiBold: style('WorkSans-SemiBold', '600', 15, 20),
  pCaption: style('WorkSans-Regular', '400', 12, 16),
  pCaptionSemiBold: style('WorkSans-SemiBold', '600', 12, 16),
} as const;

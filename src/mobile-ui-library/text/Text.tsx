import { Platform, Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { joinClasses } from '../theme/joinClasses';

const fontClass = {
  'h1-palm-extra': 'font-display-h1-palm',
  'h2-palm-big': 'font-display-h2-palm',
  'h3-palm-medium': 'font-display-h3-palm',
  'h4-small': 'font-display-h4',
  'h5-semi-bold': 'font-content-h5-semi-bold',
  'h5-regular': 'font-content-h5-regular',
  'p-standard': 'font-content-p-standard',
  'h6-semi-bold': 'font-content-h6-semi-bold',
  'p-caption': 'font-content-p-caption',
  'p-caption-semi-bold': 'font-content-p-caption-semi-bold',
} as const;

export type TextVariant = keyof typeof fontClass;
export type TextProps = PlatformTextProps & { variant?: TextVariant };

/** What every text is. The ten styles call it: a component of its own for each would double their number. */
export const drawText = ({ variant, className, ...props }: TextProps) => (
  <PlatformText
    allowFontScaling={false}
    // Browsers let Tab reach a text link only when told so.
    {...(Platform.OS === 'web' && props.role === 'link' && { tabIndex: 0 })}
    {...props}
    className={joinClasses('text-content-primary', variant && fontClass[variant], className)}
  />
);

/** Text in one of the ten styles. A class given by the caller wins over the style's own. */
export const Text = (props: TextProps) => drawText(props);

/*
 * Shows the buttons of the design system by variant, state and size. Each variant gets a caption
 * and a row with a plain, an icon, a disabled and a loading button. The sizes are then walked
 * twice, first with text and then with an icon alone. No button has a press handler, so pressing
 * one triggers no action here.
 */
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import type { ButtonSize, ButtonVariant } from '@/mobile-ui-library/button/buttonClasses';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { GallerySection } from './GallerySection';

/**
 * The type rejects unknown variants but does not ask for a complete list, so a new variant has to
 * be added by hand. The nine pairs give 9 × 4 = 36 buttons. The variant is also the React key and
 * must not occur twice.
 */
const variants: [ButtonVariant, string][] = [
  ['primary', 'Show Results'],
  ['secondary', 'Save Search'],
  ['tertiary', 'View all adverts'],
  ['ghost-primary', 'Message'],
  ['ghost-danger', 'Delete'],
  ['inverted', 'Not now'],
  ['danger', 'Report advert'],
  ['payments', 'Introduce yourself'],
  ['ghost-payments', 'Learn more'],
];
/**
 * Each size serves as key and label. Icon-only buttons have no text to read out, so the size goes
 * into their accessibility label.
 */
const sizes: ButtonSize[] = ['small', 'medium', 'large', 'xLarge'];

export const ButtonsGallery = () => (
  <GallerySection title="Buttons">
    {variants.map(([variant, label]) => (
      <View key={variant} className="gap-100">
        <TextPCaption className="text-content-secondary">{variant}</TextPCaption>
        <View className="flex-row flex-wrap gap-200 rounded-[8px] bg-surface-background p-200">
          <Button variant={variant}>{label}</Button>
          <Button
            variant={variant}
            icon={({ color, size }) => <BaseIcon name="Heart" style={{ color, fontSize: size }} />}
          >
            Icon
          </Button>
          <Button variant={variant} disabled>
            Disabled
          </Button>
          <Button variant={variant} loading>
            Loading
          </Button>
        </View>
      </View>
    ))}
    <View className="flex-row flex-wrap items-center gap-200">
      {sizes.map((size) => (
        <Button key={size} size={size}>
          {size}
        </Button>
      ))}
    </View>
    <View className="flex-row flex-wrap items-center gap-200">
      {sizes.map((size) => (
        <Button key={size} size={size} iconOnly accessibilityLabel={`Search, ${size}`}>
          {({ color, size: fontSize }) => <BaseIcon name="Search" style={{ color, fontSize }} />}
        </Button>
      ))}
    </View>
    <Button size="large">
      A label that is too long for one line wraps and stays readable on a small phone
    </Button>
  </GallerySection>
);

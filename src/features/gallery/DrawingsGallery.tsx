/*
 * Shows the logo of each listed site and, below it, the site's drawings with their names. Sites
 * may share one set of drawings, which is then shown only under the first of them.
 */
import { Image, View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { getBrindlewickDomain } from '@/sites/brindlewick/domain';
import { getDravenmoorDomain } from '@/sites/dravenmoor/domain';
import { getKestovaDomain } from '@/sites/kestova/domain';
import { getOlvaneDomain } from '@/sites/olvane/domain';
import { getQuarvitDomain } from '@/sites/quarvit/domain';
import { getZelmoraDomain } from '@/sites/zelmora/domain';
import { GallerySection } from './GallerySection';

/**
 * The domains are made once, when the module loads. Their order decides under which site a shared
 * set appears.
 */
const sites = [
  getBrindlewickDomain,
  getOlvaneDomain,
  getKestovaDomain,
  getZelmoraDomain,
  getQuarvitDomain,
  getDravenmoorDomain,
].map((getDomain) => getDomain());

/**
 * A drawing that is a function is rendered as a component; anything else is passed to `Image` as a
 * source. A component wrapped in `memo` is an object and would take the second path.
 */
export const DrawingsGallery = () => (
  <GallerySection title="Drawings">
    {sites.map(({ domain, logo: Logo, icons }, index) => {
      // Sets are compared by identity. If sites 0 and 2 share one, index 2 finds 0, and 0 < 2
      // hides it there; at index 0 the test 0 < 0 fails, so it is shown.
      const isShownAbove = sites.findIndex((site) => site.icons === icons) < index;
      return (
        <View key={domain} className="gap-200">
          <TextH6SemiBold>{domain}</TextH6SemiBold>
          <Logo height={32} />
          {!isShownAbove && (
            <View className="flex-row flex-wrap items-end gap-300">
              {Object.entries(icons).map(([name, Shown]) => (
                <View key={name} className="max-w-full items-center gap-50">
                  {typeof Shown === 'function' ? (
                    <Shown width={72} height={72} />
                  ) : (
                    <Image source={Shown} style={{ width: 72, height: 72 }} />
                  )}
                  <TextPCaption className="text-content-secondary">{name}</TextPCaption>
                </View>
              ))}
            </View>
          )}
        </View>
      );
    })}
  </GallerySection>
);

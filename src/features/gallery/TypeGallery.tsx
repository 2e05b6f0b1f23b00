import { TextH1PalmExtra } from '@/mobile-ui-library/text/TextH1PalmExtra';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextH5Regular } from '@/mobile-ui-library/text/TextH5Regular';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { GallerySection } from './GallerySection';

export const TypeGallery = () => (
  <GallerySection title="Type">
    <TextH1PalmExtra>Welcome home</TextH1PalmExtra>
    <TextH2PalmBig>Biscuit, a calm girl</TextH2PalmBig>
    <TextH3PalmMedium>Description</TextH3PalmMedium>
    <TextH4Small>Nearby</TextH4Small>
    <TextH5SemiBold>8 weeks</TextH5SemiBold>
    <TextH5Regular className="text-content-secondary">1284 Puppies for sale</TextH5Regular>
    <TextH6SemiBold>Hazel Combe</TextH6SemiBold>
    <TextPStandard>Both parents live with us</TextPStandard>
    <TextPCaptionSemiBold>Licensed Breeder</TextPCaptionSemiBold>
    <TextPCaption className="text-content-secondary">Labrador Retriever</TextPCaption>
  </GallerySection>
);

import { ScrollView } from 'react-native';
import { ButtonsGallery } from './ButtonsGallery';
import { ColoursGallery } from './ColoursGallery';
import { DrawingsGallery } from './DrawingsGallery';
import { FeedbackGallery } from './FeedbackGallery';
import { FormGallery } from './FormGallery';
import { IconsGallery } from './IconsGallery';
import { InputsGallery } from './InputsGallery';
import { MediaGallery } from './MediaGallery';
import { ModalsGallery } from './ModalsGallery';
import { SmallPartsGallery } from './SmallPartsGallery';
import { TypeGallery } from './TypeGallery';

/** Every component in every state: how the design system is looked at. Not part of production builds. */
export const GalleryScreen = () => (
  <ScrollView className="flex-1 bg-surface-background" contentContainerClassName="gap-300 p-300">
    <TypeGallery />
    <ButtonsGallery />
    <InputsGallery />
    <FormGallery />
    <SmallPartsGallery />
    <MediaGallery />
    <ModalsGallery />
    <FeedbackGallery />
    <IconsGallery />
    <DrawingsGallery />
    <ColoursGallery />
  </ScrollView>
);

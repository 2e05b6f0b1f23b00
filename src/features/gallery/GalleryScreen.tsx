import { ScrollView } from 'react-native';
import { ButtonsGallery } from './ButtonsGallery';
import { ColoursGallery } from './ColoursGallery';
import { FeedbackGallery } from './FeedbackGallery';
import { TypeGallery } from './TypeGallery';

/** Every component in every state: how the design system is looked at. Not part of production builds. */
export const GalleryScreen = () => (
  <ScrollView className="flex-1 bg-surface-background" contentContainerClassName="gap-300 p-300">
    <TypeGallery />
    <ButtonsGallery />
    <FeedbackGallery />
    <ColoursGallery />
  </ScrollView>
);

import { View } from 'react-native';

/** The "New advert" tab is never opened: pressing it leads to the web site. */
export const AddListing = () => <View />;

/** Where the maps web service answers. */
export const mapsHost = 'https://maps.googleapis.com';

/** The maps web service refuses browsers; the server of the page answers in its place. */
export const mapsHost = '';

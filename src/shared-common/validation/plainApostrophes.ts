/** Turns the apostrophe that phones type into the one that names may hold. */
export const plainApostrophes = (text: string): string => text.replaceAll('’', "'");

/** Of the codes that people get by text message or e-mail: as many cells are drawn, and as many digits asked for. */
export const CODE_LENGTH = 6;

/** The server fills adverts that name no pets with one of this name. It is never shown. */
export const NAMELESS_PET = 'DefaultPet';

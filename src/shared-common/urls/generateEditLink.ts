import { encodePath } from './generateLink';

const normalise = (path: string) => path.replace(/\s+/g, '').replace(/\/{2,}/g, '/');
const encode = (value?: string | null) => encodePath((value ?? '').replace(/\s+/g, ''));

export const generateEditMyAdvertLink =
  (prefix: string) =>
  ({ slug }: { slug?: string | null } = {}): string =>
    normalise(`${prefix}${encode(slug)}`);

type PetToEdit = { slug?: string | null; petId?: string | null; redirectTo?: string | null };

export const generateEditPetLink =
  (prefix: string) =>
  ({ slug, petId, redirectTo }: PetToEdit = {}): string => {
    const path = normalise(`${prefix}${encode(slug)}/${encode(petId)}`);
    return redirectTo ? `${path}?redirectTo=${encodeURIComponent(redirectTo)}` : path;
  };

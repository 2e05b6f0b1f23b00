const iconNames: Record<string, 'Male' | 'Female' | undefined> = { male: 'Male', female: 'Female' };

/** Reads a sex off its key, whatever animal the key is of. */
export const getGenderIconName = (gender?: string | null) => iconNames[gender?.split('.').pop() ?? ''];

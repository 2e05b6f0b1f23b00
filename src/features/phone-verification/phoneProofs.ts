let count = 0;

/** Raised by each proved number. Whoever was refused for want of one compares it: any window may have brought it. */
export const countPhoneProofs = () => count;

export const addPhoneProof = () => {
  count += 1;
};

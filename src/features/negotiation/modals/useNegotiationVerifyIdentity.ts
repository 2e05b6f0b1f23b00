const texts = 'negotiation:shared.actions.inviteToReserveNonKyc.modal';

export const useNegotiationVerifyIdentity = () => ({
  translations: {
    heading: `${texts}.heading`,
    subheading: `${texts}.subheading`,
    button: `${texts}.buttonText`,
  },
});

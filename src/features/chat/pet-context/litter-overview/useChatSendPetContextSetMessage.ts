import {
  useSendPetContextAdminMessageMutation,
  useUpdateChannelPetContextMutation,
} from '../../chat.generated';

/** Tells the server which pets a conversation is about. It writes that down and announces it. */
export const useChatSendPetContextSetMessage = () => {
  const [updatePetContext] = useUpdateChannelPetContextMutation();
  const [sendAdminMessage] = useSendPetContextAdminMessageMutation();
  const sendMultiPetContextChangeMessage = async (channelId: string, petIds: string[]) => {
    await updatePetContext({ variables: { input: { channelId, petIds } } });
  };
  return {
    sendPetContextChangeMessage: (channelId: string, petId: string) =>
      sendMultiPetContextChangeMessage(channelId, [petId]),
    sendMultiPetContextChangeMessage,
    sendPetContextSetMessage: async (channelId: string, petId?: string) => {
      if (petId) await sendAdminMessage({ variables: { input: { channelId, petId } } });
    },
  };
};

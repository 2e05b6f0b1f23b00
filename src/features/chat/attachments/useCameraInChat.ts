import { useEffect, useEffectEvent } from 'react';
import { useChannelContext, useChatContext, useMessageInputContext } from '@/platform/chatKit';
import { claimLeftPhoto, notePhoto } from './photoBeingTaken';

/** Takes photos for the open conversation. One that the end of the app has cut off is attached when one is back. */
export const useCameraInChat = () => {
  const { takeAndUploadImage, uploadNewFile } = useMessageInputContext();
  const { client } = useChatContext();
  const { channel } = useChannelContext();
  const place = { userId: client.userID, channelId: channel.id };

  const attachLeftPhoto = useEffectEvent(async () => {
    const photo = await claimLeftPhoto(place);
    if (photo) await uploadNewFile(photo);
  });
  useEffect(() => {
    attachLeftPhoto();
  }, []);

  return { takePhoto: () => notePhoto(place, () => takeAndUploadImage('image')) };
};

import { nowIn, type World } from '../../world/World';
import { updateChannelData } from '../changesByMarketplace';
import { setShadowBan } from '../channelRequests';
import { openConversation } from '../openConversation';
import { makeStories } from './stories';
import { tellStory } from './tellStory';

/** The conversations with which a site's world begins. */
export const addConversations = (world: World) => {
  for (const { about, by, petId, steps, unread, data, blocks } of makeStories(world)) {
    const conversation = openConversation(world, by, about, petId);
    tellStory(world, conversation, steps(conversation), unread);
    if (data) updateChannelData(world, conversation.id, data(conversation.data));
    if (blocks) setShadowBan(world, conversation, blocks, true);
    conversation.updatedAt = Math.min(conversation.updatedAt, nowIn(world));
  }
};

import type {
  MutationSubmitBuyerApplicationArgs,
  QueryHasBuyerVasMembershipArgs,
} from '@/shared-common/schema.generated';
import { postSystemMessage } from '../chat-service/changesByMarketplace';
import { conversationsOf } from '../chat-service/conversations';
import { writeMessage } from '../chat-service/writeMessage';
import { type Answer, type Call, signedIn } from './Call';

/** The application's card in the conversation leaves these out, so they are written as a message. */
const typed = ['aboutMe', 'preferredDate'];

export const applicationAnswers = {
  buyerApplication: (_: object, call: Call) => signedIn(call).application,
  submitBuyerApplication: ({ input }: MutationSubmitBuyerApplicationArgs, call: Call) => {
    const account = signedIn(call);
    const { listingId, userQuestionnaire } = input;
    const userId = account.user.id;
    const conversation = conversationsOf(call.world, userId).find(
      ({ data }) => data.listing?.id === listingId && data.listing.userId !== userId,
    );
    if (!conversation) return null;
    account.application = { listingId, userQuestionnaire };
    const answers = userQuestionnaire.filter(({ question }) => !typed.includes(question));
    postSystemMessage(
      call.world,
      conversation.id,
      'BuyerApplicationSubmitted',
      Object.fromEntries(answers.map(({ question, answer }) => [question, answer])),
    );
    const text = typed
      .flatMap((name) => userQuestionnaire.find(({ question }) => question === name)?.answer.trim() || [])
      .join('\n\n');
    if (text) writeMessage(call.world, conversation, { userId, text });
    return account.application;
  },
  hasBuyerVasMembership: ({ input }: QueryHasBuyerVasMembershipArgs, { world }: Call) =>
    Boolean(world.accounts.get(input.userId)?.hasBuyerMembership),
} satisfies Record<string, Answer>;

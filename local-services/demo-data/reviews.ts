/*
 * Fills in the reviews of sellers in place, changing the accounts it is handed and returning
 * nothing. For each seller the dice decide how many reviews there are, then every review draws its
 * look, words, rating, date and buyer from that same roll. The count and average are worked out
 * last, from the ratings just added.
 */
import { dice } from '../pictures/shapes.mjs';
import type { Account } from '../world/records';
import { day } from '../world/time';
import { petName } from './names';
import { pictureAddress } from './pictureAddress';
import { uuidOf } from './uuidOf';

type Subject = { words: string[]; looks: string[]; pose: string; scenes: string[] };

const praise = [
  'Honest about the little faults too, which I value most. Would come here again.',
  'Good communication, a tidy place and happy animals. The paperwork took a while to arrive.',
  'Friendly people who clearly care where their animals go.',
];

/** What is bought on the site, and what its buyers say and show of it. */
const subjects = {
  dog: {
    words: [
      'A lovely home and a lovely litter. Our questions were answered at all hours, before and after.',
      'Exactly as described. Healthy, curious and already half house-trained on the first day.',
      'We were sent pictures every week until collection day. Settled in within an hour.',
      ...praise,
    ],
    looks: ['labrador', 'spaniel', 'terrier', 'poodle'],
    pose: 'portrait',
    scenes: ['garden', 'livingRoom', 'beach'],
  },
  horse: {
    words: [
      'A lovely yard. Our questions were answered at all hours, before and after.',
      'Exactly as described, and well looked after. We could take all the time we needed.',
      'Everything was ready when we came with the trailer. Very easy from the first message on.',
      ...praise,
    ],
    looks: ['bay', 'chestnut', 'grey', 'palomino'],
    pose: 'head',
    scenes: ['paddock', 'yard', 'arena'],
  },
} satisfies Record<string, Subject>;

/** Gives some sellers the reviews of former buyers, and the average that follows from them. */
export const addReviews = (
  sellers: Account[],
  { buyers, subject, now }: { buyers: Account[]; subject: keyof typeof subjects; now: number },
) => {
  const { words, looks, pose, scenes } = subjects[subject];
  for (const { user, reviews } of sellers) {
    const roll = dice(`reviews ${user.id}`);
    // A seller who fails the 0.7 chance gets 0, so the loop below is skipped and the average ends
    // as null.
    const count = roll.chance(0.7) ? Math.round(roll.between(1, 14)) : 0;
    for (let number = 1; number <= count; number += 1) {
      const photo = pictureAddress({
        subject,
        look: roll.pick(looks),
        pose,
        scene: roll.pick(scenes),
        seed: `${user.id}-${number}`,
      });
      // The buyers list may not be empty here, as the picked account's user is read at once.
      // Ratings lean high: four of the seven entries are 5, two are 4 and one is 3.
      reviews.push({
        id: uuidOf(`review ${number} ${user.id}`),
        rating: roll.pick([5, 5, 5, 5, 4, 4, 3]),
        review: roll.pick(words),
        petName: petName(roll),
        created_at: new Date(now - roll.between(3, 700) * day).toISOString(),
        reviewerId: roll.pick(buyers).user.id,
        image: roll.chance(0.4) ? { id: uuidOf(photo), originalImage: photo } : null,
      });
    }
    // The sum covers the whole array but is divided by the new count, so reviews has to be empty
    // on entry.
    const total = reviews.reduce((sum, { rating }) => sum + (rating ?? 0), 0);
    user.sellerReviewsCount = count;
    // Rounds to one decimal: ratings 5, 5 and 4 give 14 / 3 = 4.667, then 47 / 10 = 4.7. Null for
    // no reviews avoids 0 / 0.
    user.sellerReviewsAverageRating = count ? Math.round((total / count) * 10) / 10 : null;
  }
};

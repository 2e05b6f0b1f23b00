import { useState } from 'react';
import { keyValueStore } from '@/platform/keyValueStore';
import { storeReview } from '@/platform/storeReview';
import { logger } from '@/services/logger/logger';
import { countLaunch, countQuestion, isTimeToAsk, type RatingRecord } from './whenToAsk';

const KEY = 'APP_RATING_TRIGGER_STATUS';

const read = async (): Promise<RatingRecord | undefined> => {
  const text = await keyValueStore.getItem(KEY);
  return text ? JSON.parse(text) : undefined;
};

const write = ({ loginCount, lastLoginDate, numberOfQueries, lastTimeQueried }: RatingRecord) =>
  keyValueStore.setItem(KEY, JSON.stringify({ loginCount, lastLoginDate, numberOfQueries, lastTimeQueried }));

/** Counts the launch and tells whether this is one to ask at. */
const registerLaunch = async () => {
  const now = new Date();
  const record = await read();
  await write(countLaunch(record, now));
  return isTimeToAsk(record, now);
};

const registerQuestion = async () => {
  const record = await read();
  if (record) await write(countQuestion(record, new Date()));
};

const report = (error: unknown) => logger.recordError(error, 'AppRatingRegisterLoginCountError');

/** Finds the moment to ask regular users how they like the app. */
export const useAppRating = () => {
  const [canQueryUser, setCanQueryUser] = useState(false);
  const [isModalVisible, setModalVisible] = useState(false);
  return {
    canQueryUser,
    isModalVisible,
    setModalVisible,
    registerLoginCount: () => registerLaunch().then(setCanQueryUser, report),
    updateQueriedUser: () => registerQuestion().catch(report),
    isInAppReviewAvailable: storeReview.isAvailable,
    clearLoginStorage: () => keyValueStore.removeItem(KEY),
  };
};

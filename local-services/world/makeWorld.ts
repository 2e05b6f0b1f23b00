import { SiteName } from '@/shared-common/enums/SiteName';
import { addConversations } from '../chat-service/demo/addConversations';
import { emptyChat } from '../chat-service/records';
import { makeDemoData } from '../demo-data/makeDemoData';
import { defaultFlags } from '../flag-service/defaultFlags';
import { addReservations } from '../reservations/addReservations';
import { isSite, type World } from './World';

export const makeWorld = (site: string): World => {
  const { accounts, adverts } = makeDemoData(isSite(site) ? site : SiteName.Brindlewick, Date.now());
  const world: World = {
    site,
    clockOffset: 0,
    accounts: new Map(accounts.map((account) => [account.user.id, account])),
    adverts: new Map(adverts.map((advert) => [advert.listing.id, advert])),
    refreshTokens: new Map(),
    codes: new Map(),
    files: new Map(),
    messages: [],
    flags: defaultFlags(site),
    variants: {},
    latency: 0,
    isOffline: false,
    next: [],
    sockets: new Set(),
    chat: emptyChat(),
    petPayments: new Map(),
    paymentIntents: new Map(),
    pinIntents: new Map(),
    sent: { requests: [], events: [], logs: [], uploads: [], reports: [], charges: [] },
  };
  addConversations(world);
  addReservations(world);
  return world;
};

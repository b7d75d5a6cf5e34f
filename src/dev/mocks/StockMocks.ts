import type { BranchStock } from '@/graphql/generated/schema';
import { DateUtils } from '@/i18n/dates';
import type { Fixture } from './Fixture';
import { PLACES, type Place } from './places';

const available = (place: Place): Fixture<BranchStock> => ({
  ...place,
  isReminded: false,
  stockRemaining: null,
  lastStockAt: null,
  stockAvailableAt: null,
});

const empty = (place: Place): Fixture<BranchStock> => ({
  ...place,
  isReminded: false,
  stockRemaining: 0,
  lastStockAt: 1638357617,
});

const storage = { ...PLACES.online, name: 'Storage' };

const inStock = {
  jakartaAvailable: { ...available(PLACES.jakarta), stockRemaining: 5 },
  onlineAvailable: available(storage),
  semarangAvailable: available(PLACES.semarang),
  surabayaTimurAvailable: available(PLACES.surabayaTimur),
  bandungAvailable: available(PLACES.bandung),
  tangerangAvailable: available(PLACES.tangerang),
  surabayaBaratAvailable: available(PLACES.surabayaBarat),
  medanAvailable: available(PLACES.medan),
  yogyakartaAvailable: available(PLACES.yogyakarta),
  jakartaUtaraAvailable: available(PLACES.jakartaUtara),
  ciledugAvailable: available(PLACES.ciledug),
};

const soldOut = {
  jakartaEmpty: { ...empty(PLACES.jakarta), stockAvailableAt: DateUtils.addDay(4) },
  onlineEmpty: { ...empty(storage), isStockAvailableSoon: true, stockAvailableAt: DateUtils.addDay(5) },
  semarangEmpty: empty(PLACES.semarang),
  surabayaTimurEmpty: empty(PLACES.surabayaTimur),
  bandungEmpty: empty(PLACES.bandung),
  tangerangEmpty: empty(PLACES.tangerang),
  surabayaBaratEmpty: empty(PLACES.surabayaBarat),
  medanEmpty: empty(PLACES.medan),
  yogyakartaEmpty: empty(PLACES.yogyakarta),
  jakartaUtaraEmpty: empty(PLACES.jakartaUtara),
  ciledugEmpty: empty(PLACES.ciledug),
};

const jakartaWillAvailable = { ...empty(PLACES.jakarta), isStockAvailableSoon: true };

export const StockMocks = {
  ...inStock,
  ...soldOut,
  jakartaWillAvailable,
  onlineWillAvailable: { ...empty(storage), stockAvailableAt: DateUtils.addDay(4) },
  listAllAvailable: Object.values(inStock),
  listAllEmpty: Object.values(soldOut),
  listAllMix: [
    jakartaWillAvailable,
    soldOut.onlineEmpty,
    soldOut.semarangEmpty,
    inStock.surabayaTimurAvailable,
    inStock.bandungAvailable,
    inStock.tangerangAvailable,
    soldOut.surabayaBaratEmpty,
    inStock.medanAvailable,
    soldOut.yogyakartaEmpty,
    inStock.jakartaUtaraAvailable,
    soldOut.ciledugEmpty,
  ],
};

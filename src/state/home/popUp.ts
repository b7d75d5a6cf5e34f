/*
 * Loads the pop-up and its schedule, and keeps both the raw times and the texts made from them in
 * the store. The request needs neither data nor a token. A separate action takes the pop-up out
 * again.
 */
import { optional, type Read, record, textOrNumber } from '@/core/rest/readers';
import { createActions, typesOf, withNothing } from '@/core/store/actions';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { dateFromResponseToWithSpaceFormatMonth, timeFromResponse } from '@/i18n/dates';

const schedule = record({ StartTime: textOrNumber, EndTime: textOrNumber });

/**
 * The schedule is read first, and the date and hours are then derived from it, so they are made
 * once per answer and not at each use. The date comes from the start time alone.
 */
function popUp(value: unknown) {
  const found = record({ schedule })(value);
  const { StartTime, EndTime } = found.schedule;
  return {
    ...found,
    startDate: dateFromResponseToWithSpaceFormatMonth(StartTime),
    startHours: timeFromResponse(StartTime),
    endHours: timeFromResponse(EndTime),
  };
}

/**
 * `data` may be missing, so a payload that is not null can still hold no pop-up.
 */
const body = record({ data: optional(popUp) });

const INITIAL_STATE: RequestState<undefined, Read<typeof body> | null> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    popUp: typeof INITIAL_STATE;
  }
}

const removal = createActions({ popUpDelete: withNothing });

/**
 * Deleting puts the payload back to null, as before the first load, and touches nothing on the
 * server.
 */
const slice = requestSlice('popUp', INITIAL_STATE, {
  handlers: (on) => on(removal.popUpDelete, () => ({ payload: null })),
});

export const PopUpActions = { ...slice.actions, ...removal };
export const PopUpTypes = typesOf(PopUpActions);
export const popUpReducer = slice.reducer;

export const getPopUp = requestWorker(slice, (api) => api.getPopUp(), body);

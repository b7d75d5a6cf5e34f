import { createActions, typesOf, withNothing } from '@/core/store/actions';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { dateFromResponseToWithSpaceFormatMonth, timeFromResponse } from '@/i18n/dates';
import type { RestBody } from '@/state/restBody';

interface PopUp {
  readonly schedule: { readonly StartTime: string; readonly EndTime: string };
  readonly startDate?: string;
  readonly startHours?: string;
  readonly endHours?: string;
}

type PopUpBody = RestBody<PopUp | null>;

const INITIAL_STATE: RequestState<undefined, PopUpBody | null> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    popUp: typeof INITIAL_STATE;
  }
}

const removal = createActions({ popUpDelete: withNothing });

const slice = requestSlice('popUp', INITIAL_STATE, {
  handlers: (on) => on(removal.popUpDelete, () => ({ payload: null })),
});

export const PopUpActions = { ...slice.actions, ...removal };
export const PopUpTypes = typesOf(PopUpActions);
export const popUpReducer = slice.reducer;

function withScheduleTexts(body: PopUpBody): PopUpBody {
  if (!body.data) return body;
  const { StartTime, EndTime } = body.data.schedule;
  return {
    ...body,
    data: {
      ...body.data,
      startDate: dateFromResponseToWithSpaceFormatMonth(StartTime),
      startHours: timeFromResponse(StartTime),
      endHours: timeFromResponse(EndTime),
    },
  };
}

export const getPopUp = requestWorker(slice, (api) => api.getPopUp(), withScheduleTexts);

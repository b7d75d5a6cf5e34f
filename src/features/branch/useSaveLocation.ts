/*
 * Two hooks put positions into the Redux store. The first dispatches a position and returns the
 * one the store holds; the second sends a report with the phone's data and tells its listener how
 * it ended. The state of the report is shared in the store, so each user of the second hook sees
 * the same request, whoever sent it.
 */
import { useCallback, useEffect } from 'react';
import type { Position } from '@/core/branch/distance';
import { transformErrorCode } from '@/core/errors/transformError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAlwaysUpdateRef } from '@/core/view-model/useAlwaysUpdate';
import type { DataHookListener } from '@/core/view-model/useOperation';
import { device } from '@/platform/device';
import { ClosestLocationActions, ClosestLocationSelectors } from '@/state/location/closestLocation';
import { DeviceLocationActions } from '@/state/location/deviceLocation';

/** Keeps the phone's last position. */
export function useSaveLocation() {
  const dispatch = useAppDispatch();
  const location = useAppSelector(ClosestLocationSelectors.getLocation);
  const saveLocation = useCallback(
    (position: Position) => void dispatch(ClosestLocationActions.locationRequest(position)),
    [dispatch],
  );
  return [saveLocation, location] as const;
}

/** Reports the phone, its position and the chosen branch to the shop. */
export function useSaveDeviceLocation(listener?: DataHookListener) {
  const dispatch = useAppDispatch();
  const report = useAppSelector((state) => state.deviceLocation);
  // Read through a ref, so that a new listener in a render does not run the effect again; a change
  // of `isFetching` does.
  const latest = useAlwaysUpdateRef({ listener, report });

  useEffect(() => {
    const { listener, report } = latest.current;
    // Null until the first report of this run has been sent.
    if (report.isFetching !== false) return;
    // An answer without `data` counts as a failure, even when no failure was flagged.
    if (report.isFailure || !report.payload?.data) transformErrorCode(report.error, listener);
    else listener?.onSuccess?.();
  }, [report.isFetching, latest]);

  // The defaults stand in for `undefined` alone: a report without a position goes out as 0, 0.
  const saveDeviceLocation = useCallback(
    (IDBranch: number, latitude = 0, longitude = 0) => {
      const phone = {
        device_type: `${device.brand} ${device.model}`,
        base_os: device.os,
        os_version: device.osVersion,
      };
      dispatch(DeviceLocationActions.deviceLocationRequest({ ...phone, latitude, longitude, IDBranch }));
    },
    [dispatch],
  );
  return [saveDeviceLocation, { isLoadingSaveDeviceLocation: report.isFetching === true }] as const;
}

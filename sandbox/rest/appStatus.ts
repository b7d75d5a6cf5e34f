/*
 * Answers the app's start-up checks from one shared shop status: whether the site is open, whether
 * an update is forced, and which version the stores offer. The controls change that status, and
 * later requests read it afresh.
 */
import { Router } from 'express';
import { type Area, contextOf, json } from '../http/area';
import { appStatus, setAppStatus } from '../shop/appStatus';

/** The shop's status, and the two app stores that the update check asks. */
export const appStatusArea: Area = {
  routes: Router()
    .get(
      '/v1.6/apps/check-status',
      json((_request, { shop }) => {
        const { site_status, force_update } = appStatus(shop);
        return { data: { site_status, force_update } };
      }),
    )
    .get(
      '/store/lookup',
      json((_request, { shop }) => ({
        results: [{ version: appStatus(shop).storeVersion, trackViewUrl: `${shop.origin}/store/app` }],
      })),
    )
    .get(['/store/app', '/store/apps/details'], (_request, response) => {
      // Keeps digits and dots, so "v2.1.0-beta" would become "2.1.0". It is written both as text
      // and inside nested JSON arrays in a script tag.
      const version = appStatus(contextOf(response).shop).storeVersion.replace(/[^\d.]/g, '');
      response.send(
        `<!doctype html><title>Torvak</title><h1>Torvak ${version}</h1><script type="application/json">[[["${version}"]]]</script>`,
      );
    }),
  controls: {
    setAppStatus,
    closeShop: (shop) => setAppStatus(shop, { site_status: 'maintenance' }),
    // Raises the store version along with the flag, so the store lookup also reports a newer
    // release.
    forceUpdate: (shop) => setAppStatus(shop, { force_update: true, storeVersion: '99.0.0' }),
  },
};

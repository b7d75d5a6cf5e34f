/*
 * Stands in for an outside video service and serves product guides, using routes on one router. A
 * page loads the player script, which replaces an element with a plain video tag and reports its
 * events through the callbacks it was given. The embed and cover routes share one lookup from
 * video id to product picture, while the guide route finds its product by product id.
 */
import { Router } from 'express';
import { type Area, contextOf } from '../http/area';
import { bannerOf } from '../shop/catalogue/pictures';
import { findProduct, orNotFound } from '../shop/catalogue/products';
import { findProductByVideoId } from '../shop/catalogue/productVideos';
import type { Shop } from '../shop/shop';
import { writePdf } from './pdf';
import { demoVideoUrl } from './urls';

/**
 * Goes inside a single-quoted script string and a double-quoted style attribute, so it must
 * contain neither kind of quote.
 */
const FILL = 'position:absolute;inset:0;width:100%;height:100%;background:black';

/** As much of the video service's player script as the app calls. Every id plays the same silent clip. */
const playerScript = (shop: Shop) => `
window.YT = {
  Player: function (elementId, { videoId, events }) {
    const video = Object.assign(document.createElement('video'), { muted: true, playsInline: true });
    video.style.cssText = '${FILL}';
    video.dataset.videoId = videoId;
    video.onloadedmetadata = () => events.onReady({});
    video.onended = () => events.onStateChange({ data: 0 });
    video.onplaying = () => events.onStateChange({ data: 1 });
    video.onpause = () => events.onStateChange({ data: 2 });
    video.src = ${JSON.stringify(demoVideoUrl(shop))};
    document.getElementById(elementId).replaceWith(video);
    return {
      playVideo: () => video.play().catch(() => {}),
      pauseVideo: () => video.pause(),
      seekTo: (seconds) => { video.currentTime = seconds; },
      mute: () => { video.dataset.sound = 'off'; },
      unMute: () => { video.dataset.sound = 'on'; },
      getCurrentTime: () => video.currentTime,
      getDuration: () => video.duration,
    };
  },
};
onYouTubeIframeAPIReady();`;

function coverOf(shop: Shop, videoId: string) {
  // The lookup goes through orNotFound before the next line reads skus and model from the product.
  const product = orNotFound(findProductByVideoId(videoId));
  return bannerOf(shop, product.skus, { title: product.model.name, width: 640, height: 360 });
}

/** The outside video service, and the products' user guides. */
export const productVideosArea: Area = {
  routes: Router()
    .get('/video/iframe_api', (_request, response) => {
      // The script ends by calling the global onYouTubeIframeAPIReady, so a page must define that
      // function before loading it.
      response.type('js').send(playerScript(contextOf(response).shop));
    })
    .get('/video/embed/:id', ({ params }, response) => {
      const { shop } = contextOf(response);
      // With preload set to none, the browser is asked to show the poster and fetch no clip until
      // playback starts.
      const video = `<video controls preload="none" poster="${coverOf(shop, params.id)}" src="${demoVideoUrl(shop)}" style="${FILL}"></video>`;
      response
        .type('html')
        .send(`<!doctype html><meta name="viewport" content="width=device-width">${video}`);
    })
    .get('/video/vi/:id/:size.jpg', ({ params }, response) => {
      // The size only has to match the path; each one leads to the same 640 by 360 banner.
      response.redirect(coverOf(contextOf(response).shop, params.id));
    })
    .get('/guides/:id.pdf', ({ params }, response) => {
      const { name, model } = orNotFound(findProduct(params.id));
      // The body lines are the product name, an empty line as a gap, then one entry per model
      // feature.
      response.type('pdf').send(writePdf('Buku Petunjuk Penggunaan', [name, '', ...model.features]));
    }),
};

/*
 * Builds the HTML page that hosts the video player, and defines both directions of the talk with
 * it. The page posts JSON texts with an `eventType` and `data`, which `readPlayerMessage` decodes;
 * the app answers with scripts from `PlayerCommands`. Those scripts rely on `player` and `post`
 * being globals of the page, so renaming either there breaks the commands without an error.
 */
import { settings } from '@/config/settings';
import { isRecord } from '@/core/errors/isRecord';

/**
 * Handed to the player as `playerVars`. The player's own controls are off because the app draws
 * its own over the page, and `playsinline` keeps the video inside the page on iOS.
 */
const PLAYER_PARAMETERS = {
  controls: 0,
  enablejsapi: 1,
  rel: 0,
  showinfo: 0,
  cc_load_policy: 0,
  iv_load_policy: 3,
  loop: 0,
  modestbranding: 0,
  playsinline: 1,
  fs: 1,
};

/**
 * The wait before the API script is requested again after a failed load. The tries go on until one
 * succeeds.
 */
const RETRY_MS = 5000;

/** A script literal. A bare "<" could end the script element or open a comment in it. */
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/**
 * The API calls `onYouTubeIframeAPIReady` by that exact name once it has loaded. Only then is the
 * player created in place of `#frame`, and `playerReady` follows when it can take commands.
 */
export const playerPage = (videoId: string) => `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width">
    <style>
      body { margin: 0; background: black; }
      #frame { position: absolute; top: 0; left: 0; width: 100%; height: 100%; }
    </style>
  </head>
  <body>
    <div id="frame"></div>
    <script>
      var player;
      function post(eventType, data) {
        window.ReactNativeWebView.postMessage(JSON.stringify({ eventType: eventType, data: data }));
      }
      function forward(eventType) {
        return function (event) { post(eventType, event.data); };
      }
      function onYouTubeIframeAPIReady() {
        player = new YT.Player('frame', {
          videoId: ${literal(videoId)},
          playerVars: ${literal(PLAYER_PARAMETERS)},
          events: {
            onReady: function () { post('playerReady'); },
            onStateChange: forward('playerStateChange'),
            onError: forward('playerError'),
            onPlaybackQualityChange: forward('playerQualityChange'),
            onPlaybackRateChange: forward('playbackRateChange'),
          },
        });
      }
      function loadApi() {
        var api = document.createElement('script');
        api.src = ${literal(`${settings.video.webUrl}/iframe_api`)};
        api.onerror = function () { setTimeout(loadApi, ${RETRY_MS}); };
        var first = document.getElementsByTagName('script')[0];
        first.parentNode.insertBefore(api, first);
      }
      loadApi();
    </script>
  </body>
</html>`;

/** Before the player is ready, a command fails inside the page. */
const command = (statement: string) => `try { ${statement}; } catch (error) {}`;

/**
 * Each entry is a whole script: `seek(4)` gives `try { player.seekTo(4, true); } catch (error)
 * {}`. The two `ask` commands return nothing; their answer comes later as a message of the posted
 * name.
 */
export const PlayerCommands = {
  seek: (seconds: number) => command(`player.seekTo(${literal(seconds)}, true)`),
  play: command('player.playVideo()'),
  pause: command('player.pauseVideo()'),
  mute: command('player.mute()'),
  unmute: command('player.unMute()'),
  askTime: command("post('getCurrentTime', player.getCurrentTime())"),
  askDuration: command("post('getDuration', player.getDuration())"),
};

/**
 * Zero is a real state here, so compare with it and do not test for truth.
 */
export const PLAYER_STATE_ENDED = 0;

/** `value` is the message's data when that is a number. */
export function readPlayerMessage(text: string): { eventType?: unknown; value?: number } {
  // A text that is not JSON gives an empty object, which matches no event type, so the caller
  // ignores it.
  try {
    const message: unknown = JSON.parse(text);
    // Valid JSON can also be a bare number or null, with no fields to read.
    if (!isRecord(message)) return {};
    return {
      eventType: message.eventType,
      value: typeof message.data === 'number' ? message.data : undefined,
    };
  } catch {
    return {};
  }
}

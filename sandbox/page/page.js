/**
 * Runs a control panel beside an app shown in the "phone" frame. Buttons and menus act on the
 * `virtualDevice` object inside that frame, while test data and switches come from the server
 * under /control/. Start-up wires the buttons and form, draws the device options, then loads the
 * switches, members and codes in turn. After that a poll each second redraws the outbox and the
 * device's records.
 */
const byId = (id) => document.getElementById(id);
const phone = byId('phone');
/**
 * Looked up on each use, because reloading the frame replaces the object. It can be undefined
 * until the app has set it up.
 */
const device = () => phone.contentWindow.virtualDevice;
const restart = () => phone.contentWindow.location.reload();
/**
 * Reads each answer as JSON, POST included, so a control that replies with anything else rejects.
 */
const control = (path, method = 'GET') =>
  fetch(`/control/${path}`, { method }).then((answer) => answer.json());

/**
 * Sets DOM properties rather than attributes, which is why handlers can be passed as functions.
 * String children become text nodes, so markup in them shows as typed.
 */
function element(tag, properties, ...children) {
  const node = Object.assign(document.createElement(tag), properties);
  node.append(...children);
  return node;
}

const button = (label, onclick) => element('button', { type: 'button', onclick }, label);

function choice(label, values, current, onChoose) {
  const options = values.map((value) => element('option', { selected: value === current }, value));
  const select = element('select', { onchange: () => onChoose(select.value) }, ...options);
  return element('label', {}, `${label} `, select);
}

/** Redraws only on a change, so that a code can be selected and copied. */
function showList(id, items, describe) {
  const list = byId(id);
  const content = JSON.stringify(items);
  // The last content drawn is kept on the list element itself, so each list is compared with its
  // own past.
  if (list.dataset.content === content) return;
  list.dataset.content = content;
  list.replaceChildren(...items.map((item) => element('li', {}, ...describe(item))));
}

/**
 * Rebuilds the menus from the device's current options, except the app state, which starts at
 * "active" on each redraw.
 */
function showOptions() {
  const { os, online, permissions } = device().options;
  const permission = (name) =>
    choice(name, ['granted', 'denied', 'blocked'], permissions[name], (status) =>
      device().setPermission(name, status),
    );
  byId('options').replaceChildren(
    choice('system', ['android', 'ios'], os, (value) => {
      device().configure({ os: value });
      restart();
    }),
    choice('network', ['online', 'offline'], online ? 'online' : 'offline', (value) =>
      device().setOnline(value === 'online'),
    ),
    choice('app', ['active', 'background'], 'active', (status) => device().setAppState(status)),
    permission('location'),
    permission('camera'),
  );
}

async function refresh() {
  const outbox = await control('outbox');
  // Shown in the reverse of the server's order. Mail without a link gets an empty string in place
  // of the button.
  showList('outbox', outbox.reverse(), ({ to, subject, code, link }) => [
    `${subject} (${to}) `,
    element('strong', {}, code ?? ''),
    ' ',
    link ? button('Open on the phone', () => device().openLink(link)) : '',
  ]);

  // During a reload there may be no device, and the defaults then give an empty list instead of an
  // error.
  const { openedLinks = [], shares = [], downloads = [] } = device()?.records ?? {};
  const records = [
    ...openedLinks.map((url) => `Opened ${url}`),
    ...shares.map(({ message }) => `Shared "${message}"`),
    ...downloads.map(({ fileName }) => `Saved ${fileName}`),
  ];
  showList('records', records, (text) => [text]);
}

byId('buttons').append(
  button('Back key', () => device().pressBack()),
  button('Pull to refresh', () => device().pullToRefresh()),
  button('Restart', restart),
  button('Reinstall', () => {
    // The frame shares this page's origin, as reading its window requires, so this empties the
    // app's local storage too. It comes before the restart so that the app starts without it.
    localStorage.clear();
    restart();
  }),
);

byId('send').onsubmit = (event) => {
  event.preventDefault();
  // The value of the pressed submit button names the device method to call. Only tapPush wants its
  // text wrapped as push data; the rest take it as it is.
  const action = event.submitter.value;
  const text = event.target.elements.text.value;
  device()[action](action === 'tapPush' ? { data: { url: text } } : text);
};

phone.onload = showOptions;
// The frame may have loaded before this script set `onload`, so the options are also drawn now if
// the device is there.
if (device()) showOptions();

/**
 * Controls that take a body are left out, since these buttons post none.
 */
const switches = (await control('')).filter(({ takesBody }) => !takesBody).map(({ name }) => name);
byId('controls').append(...['reset', ...switches].map((name) => button(name, () => control(name, 'POST'))));

showList('members', await control('members'), ({ email, password, note }) => [
  element('code', {}, `${email} / ${password}`),
  ` ${note}`,
]);
showList('codes', await control('codes'), ({ code, note }) => [element('code', {}, code), ` ${note}`]);
// A failed poll is dropped on purpose: the next one, a second later, tries again.
setInterval(() => refresh().catch(() => {}), 1000);

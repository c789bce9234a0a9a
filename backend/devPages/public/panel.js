const REFRESH_MS = 3000;

const $ = (id) => document.getElementById(id);

/** An element with its properties and children; texts never become markup. */
function make(tag, properties = {}, ...children) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
}

async function send(method, path, body) {
  await fetch(`/dev${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body ?? {}),
  });
  await refresh();
}

/** The app in phones beside each other; each address keeps a session of its own. */
function showPhones(addresses) {
  const box = $('phones');
  if (box.childElementCount || addresses.length === 0) return;
  const phones = addresses.map((address, index) => {
    const name = `Phone ${index + 1}`;
    const open = make('a', { href: address, target: '_blank' }, name);
    const screen = make('iframe', { src: address, title: name, allow: 'clipboard-write' });
    return make('figure', {}, screen, make('figcaption', {}, open));
  });
  box.replaceChildren(...phones);
  box.hidden = false;
}

function showAccounts(accounts) {
  $('accounts').replaceChildren(
    ...accounts.map(({ email, password, role, state, code, connections }) => {
      const name = make('span', { className: connections ? 'online' : '' }, email);
      const secret = [password ?? 'no password', code && `code ${code}`]
        .filter(Boolean)
        .join(' · ');
      const details = make('div', { className: 'muted' }, secret);
      const kind = state === 'active' ? role : `${role}, ${state.split('_')[0].toLowerCase()}`;
      return make(
        'tr',
        {},
        make('td', {}, name, details),
        make('td', { className: 'muted' }, kind),
      );
    }),
  );
}

function showMails(mails) {
  const rows = mails.toReversed().map(({ to, subject, link }) => {
    const open = link ? [make('a', { href: link, target: '_blank' }, 'Open')] : [];
    if (link) {
      const inApp = link.replace(/^https?:\/\/[^/]+\//, 'quorvel://');
      open.push(make('br'), make('a', { href: inApp }, 'On a phone'));
    }
    const details = make('div', { className: 'muted' }, to);
    return make('tr', {}, make('td', {}, subject, details), make('td', {}, ...open));
  });
  const none = make('tr', {}, make('td', { className: 'muted' }, 'Nothing was sent yet.'));
  $('mails').replaceChildren(...(rows.length ? rows : [none]));
}

function showTestCards(cards) {
  const rows = cards.map(({ number, title }) =>
    make('tr', {}, make('td', {}, number), make('td', { className: 'muted' }, title)),
  );
  $('test-cards').replaceChildren(...rows);
}

function showSwitches(box, path, values, choices = {}) {
  const change = (key, value) => send('PUT', path, { [key]: value });
  const controlOf = (key, value) => {
    if (choices[key]) {
      const options = choices[key].map((choice) => make('option', {}, choice));
      const select = make('select', { onchange: () => change(key, select.value) }, ...options);
      select.value = value;
      return select;
    }
    if (typeof value !== 'boolean') {
      return make('span', { className: 'muted' }, JSON.stringify(value));
    }
    const onchange = ({ target }) => change(key, target.checked);
    return make('input', { type: 'checkbox', checked: value, onchange });
  };
  const rows = Object.entries(values).map(([key, value]) =>
    make('label', {}, key, controlOf(key, value)),
  );
  box.replaceChildren(...rows);
}

function showEvents(accounts, events) {
  const select = $('user');
  const chosen = select.value;
  const online = (account) => (account.connections ? ' · signed in' : '');
  const options = accounts.map((account) =>
    make('option', { value: account.id }, `${account.email}${online(account)}`),
  );
  select.replaceChildren(...options);
  const signedIn = accounts.find(({ connections }) => connections);
  select.value = chosen || (signedIn ?? accounts[0]).id;

  const user = accounts.find(({ id }) => String(id) === select.value);
  const fitting = events.filter(({ role }) => !role || role === user?.role);
  const raise = (name, more) =>
    send('POST', `/events/${name}`, { userId: Number(select.value), ...more });
  const chosenOrder = () => (Number($('order').value) ? { orderId: Number($('order').value) } : {});
  const buttons = (ofOrder) =>
    fitting
      .filter((event) => Boolean(event.ofOrder) === ofOrder)
      .map(({ name, title }) =>
        make('button', { onclick: () => raise(name, ofOrder && chosenOrder()) }, title),
      );
  $('events').replaceChildren(...buttons(false));
  $('order-events').replaceChildren(...buttons(true));
}

async function showOrders() {
  const select = $('order');
  const chosen = select.value;
  const orders = await (await fetch(`/dev/orders/${$('user').value}`)).json();
  const options = orders.map(({ id, topic, status }) =>
    make('option', { value: id }, `${id} · ${status.toLowerCase()} · ${topic ?? 'no topic'}`),
  );
  select.replaceChildren(make('option', { value: '' }, 'Whichever fits'), ...options);
  select.value = orders.some(({ id }) => String(id) === chosen) ? chosen : '';
}

let shown = '';

async function refresh() {
  const text = await (await fetch('/dev/overview')).text();
  const state = text + $('user').value;
  // Drawing anew would take the focus away.
  if (state === shown) return;
  const { phones, accounts, mails, testCards, remoteConfig, choices, flags, events } =
    JSON.parse(text);
  showPhones(phones);
  showEvents(accounts, events);
  await showOrders();
  showMails(mails);
  showAccounts(accounts);
  showTestCards(testCards);
  showSwitches($('remote-config'), '/remote-config', remoteConfig, choices);
  showSwitches($('flags'), '/flags', flags);
  shown = text + $('user').value;
}

$('user').onchange = refresh;
$('expire').onclick = () => send('POST', '/expire-tokens');
$('reset').onclick = () => send('POST', '/reset');
$('other-value').onsubmit = (event) => {
  event.preventDefault();
  const form = event.target;
  const value = form.elements.value;
  try {
    const parsed = JSON.parse(value.value);
    value.setCustomValidity('');
    send('PUT', '/remote-config', { [form.elements.key.value]: parsed });
    form.reset();
  } catch {
    value.setCustomValidity('This is not JSON: texts stand in double quotes.');
    value.reportValidity();
  }
};
$('other-value').oninput = ({ target }) => target.setCustomValidity('');

refresh();
setInterval(refresh, REFRESH_MS);

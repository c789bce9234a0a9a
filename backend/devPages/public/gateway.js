const $$ = (selector) => [...document.querySelectorAll(selector)];

/** Groups of four digits. */
const number = document.querySelector('[name=number]');
number?.addEventListener('input', () => {
  number.value = number.value
    .replace(/\D/g, '')
    .slice(0, 19)
    .replace(/(\d{4})(?=\d)/g, '$1 ');
});

const expiry = document.querySelector('[name=exp]');
expiry?.addEventListener('input', ({ inputType }) => {
  if (inputType?.startsWith('delete')) return;
  expiry.value = expiry.value.replace(/^(\d\d)\/?(\d)/, '$1/$2').slice(0, 5);
});

/** Until a button has its task, a press would do nothing. */
function give(button, task) {
  button.onclick = task;
  button.disabled = false;
}

for (const button of $$('[data-number]')) {
  give(button, () => {
    number.value = button.dataset.number;
    document.querySelector('[name=exp]').value ||= '12/34';
    document.querySelector('[name=cvc]').value ||= '123';
  });
}

for (const form of $$('[data-at-once]')) form.submit();

/** Hands a link to the app: a phone opens it, in a browser the page that opened this one takes it. */
function openInApp(link) {
  if (!window.opener) {
    location.href = link;
    return;
  }
  window.opener.postMessage({ link }, window.name);
  window.close();
}

for (const button of $$('[data-pays]')) {
  give(button, () => {
    const token = JSON.stringify({
      signature: `test-${button.dataset.pays.slice(-4)}`,
      signedMessage: '{}',
    });
    const payment = { paymentMethodData: { tokenizationData: { type: 'PAYMENT_GATEWAY', token } } };
    openInApp(`quorvel://billing?${encodeURI(JSON.stringify(payment))}`);
  });
}
const failing = document.getElementById('wallet-fails');
if (failing) give(failing, () => openInApp('quorvel://?gpay-error'));

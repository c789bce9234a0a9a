const provider = location.pathname.split('/').at(-1);
const title = { google: 'Google', facebook: 'Facebook', apple: 'Apple' }[provider];
const asking = new URLSearchParams(location.search).get('origin');

document.title = `Sign in with ${title}`;
document.querySelector('h1').textContent = document.title;

/** Only the page that asked may read the answer. */
function answer(content) {
  window.opener?.postMessage({ provider, ...content }, asking);
  window.close();
}

async function continueAs(email, firstName, lastName) {
  const reply = await fetch(`${location.pathname}/token`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email, first_name: firstName, last_name: lastName }),
  });
  const { access_token: accessToken } = await reply.json();
  answer({ accessToken, firstName, lastName });
}

for (const button of document.querySelectorAll('.person')) {
  const { email, first, last } = button.dataset;
  button.onclick = () => continueAs(email, first, last);
}
document.querySelector('form').onsubmit = (event) => {
  event.preventDefault();
  const email = event.target.elements.email.value;
  continueAs(email, email.split('@')[0]);
};
document.getElementById('fail').onclick = () => answer({ error: 'The provider is out of order.' });
document.getElementById('cancel').onclick = () => answer({});
// Disabled until now, because a press would have done nothing.
for (const button of document.querySelectorAll('button')) button.disabled = false;

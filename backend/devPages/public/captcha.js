const asking = new URLSearchParams(location.search).get('origin');

/** One text: a token, or why there is none. It goes to the page that asked, or to a web view. */
function answer(text) {
  const page = window.opener ?? (window.parent === window ? undefined : window.parent);
  if (asking) page?.postMessage(text, asking);
  window.ReactNativeWebView?.postMessage(text);
}

for (const button of document.querySelectorAll('button')) {
  const { answer: kind } = button.dataset;
  button.onclick = () => answer(kind === 'token' ? `captcha-${crypto.randomUUID()}` : kind);
}

/** One text: a token, or why there is none. A frame is named after the page that asked. */
function answer(text) {
  if (window.parent !== window) window.parent.postMessage(text, window.name);
  window.ReactNativeWebView?.postMessage(text);
}

for (const button of document.querySelectorAll('button')) {
  const { answer: kind } = button.dataset;
  button.onclick = () => answer(kind === 'token' ? `captcha-${crypto.randomUUID()}` : kind);
  // Until here a press would have done nothing.
  button.disabled = false;
}

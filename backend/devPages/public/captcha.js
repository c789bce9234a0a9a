/**
 * Sends the app a token, or the reason why there is none. The name of a frame is the app's origin.
 */
function answer(text) {
  if (window.parent !== window) window.parent.postMessage(text, window.name);
  window.ReactNativeWebView?.postMessage(text);
}

for (const button of document.querySelectorAll('button')) {
  const { answer: kind } = button.dataset;
  button.onclick = () => answer(kind === 'token' ? `captcha-${crypto.randomUUID()}` : kind);
  // Disabled until now, because a press would have done nothing.
  button.disabled = false;
}

// The navigator hides a covered page with `display: none`. Its lists would then measure their rows
// as empty, and be at their start when the page comes back.
const STYLE = `[aria-hidden="true"][style*="display: none"] {
  display: flex !important; visibility: hidden; content-visibility: hidden }`;

/** Lets the pages below the open one keep their size and their place, without drawing them. */
export function keepCoveredPages() {
  const style = document.createElement('style');
  style.textContent = STYLE;
  document.head.append(style);
}

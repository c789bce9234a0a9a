// The weight is for letters that Poppins lacks: they come from another font. Without this, the browser
// would thicken "Poppins-Bold" itself once more.
if (typeof document !== 'undefined') {
  const style = document.createElement('style');
  style.textContent = '* { font-synthesis-weight: none }';
  document.head.append(style);
}

/** Whether a style may set `fontWeight` beside `fontFamily`. */
export const takesWeight = true;

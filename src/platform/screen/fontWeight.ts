// A letter that the face lacks comes from another font, which has to know how bold it is. The face
// itself is bold already.
if (typeof document !== 'undefined') {
  const style = document.createElement('style');
  style.textContent = '* { font-synthesis-weight: none }';
  document.head.append(style);
}

/** Whether a face of its own can be told its weight as well. */
export const takesWeight = true;

/** A new list of a style or a list of styles, to which a component adds its own. */
export function styleInArray<Style>(style: Style | readonly Style[]): Style[] {
  return Array.isArray(style) ? [...style] : [style as Style];
}

/** Whether the press has only selected text: browsers report it as a click as well. */
export const hasSelectedText = () =>
  typeof getSelection === 'function' && getSelection()?.isCollapsed === false;

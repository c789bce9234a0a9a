/** A phone's keyboard presses everything that can be pressed. */
export function followSpaceKey() {}

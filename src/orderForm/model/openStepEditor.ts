import type { DraftFields } from '@/core/records/orderDraft';

interface HeldEditor {
  /** Saves as the button of the step does. */
  save: () => void;
  /** The changed values; nothing when there are none, or when they cannot be saved. */
  changes: () => DraftFields | undefined;
}

/** The open step's editor, so that its changes are kept when it is left without its button. */
export function makeOpenStepEditor() {
  let held: HeldEditor | undefined;
  return {
    /** Returns the way to release it. */
    hold(editor: HeldEditor) {
      held = editor;
      return () => {
        if (held === editor) held = undefined;
      };
    },
    changes: () => held?.changes(),
    /** Saves the open step. Returns false when no step is open. */
    save() {
      held?.save();
      return held !== undefined;
    },
  };
}

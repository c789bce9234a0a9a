import type { DraftFields } from '@/core/records/orderDraft';

interface HeldEditor {
  /** Does what its button does. */
  save: () => void;
  /** What was changed in it, as far as that can be saved. */
  changes: () => DraftFields | undefined;
}

/** The editor of the open step, for every way out of it but its own button. */
export function makeOpenStepEditor() {
  let held: HeldEditor | undefined;
  return {
    /** Returns how to let it go. */
    hold(editor: HeldEditor) {
      held = editor;
      return () => {
        if (held === editor) held = undefined;
      };
    },
    changes: () => held?.changes(),
    /** Presses the button; tells whether there is one. */
    save() {
      held?.save();
      return held !== undefined;
    },
  };
}

import type { DraftFields } from '@/core/records/orderDraft';

interface HeldEditor {
  isChanged: () => boolean;
  /** The values in the editor; undefined while they cannot be saved. */
  values: () => DraftFields | undefined;
  /** Saves as the button of the step does, which also tells what is missing. */
  save: () => void;
}

/** The open step's editor, so that its changes are kept when it is left without its button. */
export function makeOpenStepEditor() {
  let held: HeldEditor | undefined;
  return {
    /** Returns a function that releases it. */
    hold(editor: HeldEditor) {
      held = editor;
      return () => {
        if (held === editor) held = undefined;
      };
    },
    changes: () => (held?.isChanged() ? held.values() : undefined),
    /** Returns whether there was something to save. */
    saveChanges() {
      if (!held?.isChanged()) return false;
      held.save();
      return true;
    },
  };
}

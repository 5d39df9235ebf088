const hasFocus = (element: HTMLElement | null) => !!element && document.activeElement === element;

/** Knows the fields in which messages are written and edited. Each composer hands in its own element. */
export const ComposerFocusManager = {
    composerRef: {current: null as HTMLElement | null},
    editComposerRef: {current: null as HTMLElement | null},
    isFocused: () => hasFocus(ComposerFocusManager.composerRef.current),
    isEditFocused: () => hasFocus(ComposerFocusManager.editComposerRef.current),
};

const NO_SELECTION_CLASS = 'disable-select';

/** Keeps a long press or a drag from marking text all over the page. */
export const SelectionBlocker = {
    block: () => document.body.classList.add(NO_SELECTION_CLASS),
    unblock: () => document.body.classList.remove(NO_SELECTION_CLASS),
};

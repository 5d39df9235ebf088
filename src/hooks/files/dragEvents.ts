/** What the page says about something that is dragged over it. */
export const DRAG_EVENTS = ['dragover', 'dragenter', 'dragleave', 'drop'] as const;

/** A cell of somebody's spreadsheet. Exported files have an apostrophe before a text that a spreadsheet would run, such as a phone number. */
export const readCell = (cell: string): string => cell.trim().replace(/^'\s*(?=[=+\-@])/, '');

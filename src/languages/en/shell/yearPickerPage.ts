/**
 * Holds the fixed English label and prompt for picking a year.
 */
export const yearPickerPage = {
    selectYear: 'Please select a year',
    year: 'Year',
};

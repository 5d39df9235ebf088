/**
 * Holds the single fixed English label for the people search field.
 */
export const selectionList = {
    nameEmailOrPhoneNumber: 'Name, email, or phone number',
};

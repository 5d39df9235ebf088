/**
 * English error text shown when a name is rejected, held as constant strings under one error key.
 */
export const personalDetails = {
    error: {
        containsReservedWord: 'Name cannot contain the words Tallivo or Valetor',
        hasInvalidCharacter: 'Name cannot contain a comma or semicolon',
        requiredFirstName: 'First name cannot be empty',
    },
};

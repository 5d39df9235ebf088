/**
 * Provides fixed English validation messages for personal details, grouped under one error key.
 */
export const personalDetails = {
    error: {
        containsReservedWord: 'Contains reserved word',
        hasInvalidCharacter: 'Has invalid character',
        requiredFirstName: 'Required first name',
    },
};

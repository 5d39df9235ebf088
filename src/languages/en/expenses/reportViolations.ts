/**
 * Builds the English message that names a required report field.
 */
export const reportViolations = {
    fieldRequired: ({fieldName}: {fieldName: string}) => `${fieldName} is required`,
};

/**
 * Tells someone signed in as support, in English, that an action is blocked.
 */
export const helmgateNoAccess = {
    // The default empty object allows a call without arguments. The space and brackets belong to
    // the condition, so a missing or empty command leaves no gap: "export" gives "This action
    // (export) isn't available".
    descriptionWithCommand: ({command}: {command?: string} = {}) =>
        `This action${command ? ` (${command})` : ''} isn't available while you're signed in as support. If you think it should be, reach out to your team.`,
    title: 'Not so fast...',
};

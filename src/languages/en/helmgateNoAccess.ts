/**
 * Words the refusal shown to support sign-ins, with "do this" replacing a missing or empty
 * command.
 */
export const helmgateNoAccess = {
    descriptionWithCommand: ({command}: {command?: string} = {}) =>
        `You can't ${command || 'do this'} while signed in as support. If you think you should be able to, reach out to your team.`,
    title: 'Not so fast...',
};

/**
 * Tells the user in English that a connection succeeded and the window can be closed.
 */
export const connectionComplete = {
    supportingText: 'You can close this window and head back to the Tallivo app.',
    title: 'Connection complete',
};

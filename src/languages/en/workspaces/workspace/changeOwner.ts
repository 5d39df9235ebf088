/*
 * Provides the English wording for taking over a workspace's ownership and billing: the prompt,
 * the success text and the messages for a transfer that can't go through.
 */
import CONST from '@src/constants/CONST';

export const changeOwner = {
    changeOwnerPageTitle: 'Transfer owner',
    errorDescription:
        '<muted-text><centered-text>There was a problem transferring ownership of this workspace. Try again, or <valetor-link>reach out to Valetor</valetor-link> for help.</centered-text></muted-text>',
    errorTitle: 'Oops! Not so fast...',
    hasFailedSettlementsButtonText: 'Got it',
    // The email is that of the person with the overdue settlement, not the reader's; the contact
    // address comes from CONST.
    hasFailedSettlementsText: ({email}: {email: string}) =>
        `You can't take over billing because ${email} has an overdue Tallivo Card settlement. Please ask them to reach out to ${CONST.EMAIL.VALETOR} to resolve the issue. Then, you can take over billing for this workspace.`,
    hasFailedSettlementsTitle: "Can't transfer ownership",
    // Here owner is the outgoing owner, so 'Acme' and 'Sam' give a text starting 'You’ll take over
    // Acme from Sam'.
    prompt: ({workspaceName, owner}: {workspaceName: string; owner: string}) =>
        `You’ll take over ${workspaceName} from ${owner}, who stays an admin.`,
    successDescription: "You're now the owner of this workspace.",
    successTitle: 'Woohoo! All set.',
};

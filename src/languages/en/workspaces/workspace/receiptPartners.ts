/**
 * Supplies the English text for linking a workspace to Uber for Business: the connect banner, the
 * invite and member status screens, and the prompt shown before disconnecting. The entries are
 * fixed strings, grouped under uber, except subtitle, which has to be called. Nothing here keeps
 * state or decides which text applies.
 */
export const receiptPartners = {
    connect: 'Connect now',
    uber: {
        all: 'All',
        allSet: 'All set',
        autoInvite: 'Invite new workspace members to Uber for Business',
        autoRemove: 'Deactivate removed workspace members from Uber for Business',
        bannerDescription: 'Connect Uber for Business to automate travel and meal delivery expenses across your organization.',
        bannerTitle: 'Tallivo + Uber for Business',
        centralBillingAccount: 'Central billing account',
        centralBillingDescription: 'Choose where to import all Uber receipts.',
        confirm: 'Confirm',
        confirmInvite: 'Confirm invite',
        disconnectPrompt: 'Are you sure you want to disconnect? Receipts will no longer be imported.',
        emptyContent: {
            subtitle: 'Huzzah! We looked high and low and couldn’t find any outstanding invites.',
            title: 'No outstanding invites',
        },
        invitationFailure: 'Failed to invite member to Uber for Business',
        linked: 'Linked',
        manageInvites: 'Manage invites',
        outstanding: 'Outstanding',
        readyToRoll: "You're ready to roll",
        sendInvites: 'Invite members',
        sendInvitesDescription:
            "These workspace members don't have an Uber for Business account yet. Unselect any members you do not wish to invite at this time.",
        status: {
            LINKED: 'Linked',
            LINKED_PENDING_APPROVAL: 'Pending',
            SUSPENDED: 'Suspended',
            invite: 'Invite',
            resend: 'Resend',
        },
        // The empty-object default lets this be called with no argument at all. A missing or empty
        // organizationName gives the general sales line, so the text never ends in a bare
        // "Connected to"; "Acme" gives "Connected to Acme".
        subtitle: ({organizationName}: {organizationName?: string} = {}) =>
            organizationName ? `Connected to ${organizationName}` : 'Automate travel and meal delivery expenses across your organization.',
        takeBusinessRideMessage: 'Take a business ride and your Uber receipts will import into Tallivo. Scoot!',
    },
};

/*
 * Provides the English texts for giving another member access to an account and for acting in
 * someone else's. Role names and descriptions sit in two lookup tables outside the exported
 * object, and role and roleDescription read them by the same key. The remaining functions insert
 * an email, contact method or delegator name into a sentence.
 */
import CONST from '@src/constants/CONST';

/**
 * These words also appear in accessLevelDescription, which speaks of Full and Limited access, so
 * rename them in both places. Keys must match those of ROLE_DESCRIPTIONS, or a role would have a
 * name without an explanation.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: 'Full', submitter: 'Limited'};

/**
 * Partial makes a lookup possibly undefined in the type, which obliges the readers below to handle
 * an unknown role.
 */
const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: 'Allow another member to take all actions in your account, on your behalf. Includes chat, submissions, approvals, payments, settings updates, and more.',
    submitter:
        'Allow another member to take most actions in your account, on your behalf. Excludes approvals, payments, rejections, and holds.',
};

export const delegate = {
    accessLevel: 'Access level',
    accessLevelDescription:
        'Choose an access level below. Both Full and Limited access allow sidekars to view all conversations and expenses.',
    addSidekar: 'Add sidekar',
    changeAccessLevel: 'Change access level',
    // email is the account whose changes are waiting, not the one currently in use.
    changesSetAside: ({email}: {email: string}) =>
        `Some changes in the account of ${email} haven't been sent yet. They'll be sent when you switch back to it.`,
    confirmSidekar: 'Confirm your sidekar below.',
    enterMagicCode: ({contactMethod}: {contactMethod: string}) =>
        `Please enter the magic code sent to ${contactMethod} to add a sidekar. It should arrive within a minute or two.`,
    enterMagicCodeUpdate: ({contactMethod}: {contactMethod: string}) =>
        `Please enter the magic code sent to ${contactMethod} to update your sidekar.`,
    genericError: 'Oops, something went wrong. Please try again.',
    makeSureItIsYou: "Let's make sure it's you",
    membersCanAccessYourAccount: 'These members can access your account:',
    noAccessMessage: "As a sidekar, you don't have access to\nthis page. Sorry!\n",
    notAllowed: 'Not so fast...',
    // Contains an anchor whose target comes from CONST, so the text has to be rendered as markup.
    // accountOwnerEmail is the owner of the account being acted in, not the sidekar.
    notAllowedMessage: ({accountOwnerEmail}: {accountOwnerEmail: string}) =>
        `As a <a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">sidekar</a> for ${accountOwnerEmail}, you don't have permission to take this action. Sorry!`,
    onBehalfOfMessage: ({delegator}: {delegator: string}) => `on behalf of ${delegator}`,
    removeSidekar: 'Remove sidekar',
    removeSidekarConfirmation: 'Are you sure you want to remove this sidekar?',
    // May be called with no argument, with no role or with an unknown role; each case gives an
    // empty string and not undefined. "submitter" gives "Limited".
    role: ({role}: {role?: string} = {}) => (role && ROLE_NAMES[role]) ?? '',
    // Has the same fallback as role, so both come out empty together for an unknown role.
    roleDescription: ({role}: {role?: string} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Sidekar access',
    sidekarDelegatedAccess: 'Sidekar: Delegated access',
    sidekarDelegatedAccessDescription: 'Allow other members to access your account.',
    switchAccount: 'Switch accounts:',
    youCanAccessTheseAccounts: 'You can access these accounts via the account switcher:',
};

/*
 * Handles what decides who can get into an account: its logins, its second factor, its lock and
 * the delegates who act for its owner. Each entry of securityHandlers gives allow its conditions
 * first and its work last. A delegation is kept twice, under `delegates` at the owner and under
 * `delegators` at the other person, and setDelegate writes both sides. Tokens tie in with that:
 * connecting issues one that belongs to the owner and names the delegate, and removing a delegate
 * or locking the account ends such tokens.
 */
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, isLocked, noDelegate, noLimitedDelegate, notLocked, refuse, signedIn, when} from '../../access';
import {newSecret} from '../../Accounts';
import {adminsOf, personOf, policyOf} from '../../books';
import {timeNow} from '../../store/clock';
import type {Answer, Call, Handlers} from '../../Command';
import {fieldsAt, isFields, mergeUpdate, textOf, type Fields} from '../../store/records';
import type {Service} from '../../Service';
import {errorNow, getSecondFactorError, NOT_AUTHORIZED, WRONG_CODE} from '../errors';
import {accountFor} from '../workspaces/members';

/**
 * Besides refusing, the answer carries an update of the account record, so the caller can place
 * the error at the very field it belongs to, as changeDelegate does for each address.
 */
export function refused(change: Fields, message = 'Not authorised'): Answer {
    return {jsonCode: 402, message, lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, change)]};
}

/** Whom an account has let in, or who has let it in. */
export function delegates(service: Service, accountID: number, list: 'delegates' | 'delegators'): Fields[] {
    // Anything but an array counts as an empty list, and entries that are no records are dropped.
    // The result is a new array, so endDelegations can loop over it while setDelegate changes the
    // stored list.
    const entries = fieldsAt(service.world.vault.read(`${accountID}`, LODEXKEYS.ACCOUNT), 'delegatedAccess')[list];
    return Array.isArray(entries) ? entries.filter(isFields) : [];
}

/** Lets somebody act for the sender, in a role, or no longer. */
export function setDelegate(call: Call, email: string, role: string | undefined) {
    const {service, change, accountID} = call;
    // Undefined when no account goes by this login. isOther then compares the text alone, since
    // two unknown logins would both look up to undefined and pass for one person.
    const other = service.accounts.find(email);
    const own = service.accounts.loginOf(accountID);
    // Older records may name the same person by another login
    const isOther = (login: unknown) => login === email || (other !== undefined && service.accounts.find(textOf(login)) === other);
    // Drops the old entry before adding the new one, so a changed role does not list somebody
    // twice: with A and B listed, a new role for A gives B, A. Without a role, be it undefined or
    // empty, only the dropping is left and the list becomes B.
    const updated = (entries: Fields[], login: string, isReplaced: (entryLogin: unknown) => boolean) => [
        ...entries.filter((entry) => !isReplaced(entry.email)),
        ...(role ? [{email: login, role}] : []),
    ];
    change.mergeOwn(accountID, LODEXKEYS.ACCOUNT, {
        delegatedAccess: {delegates: updated(delegates(service, accountID, 'delegates'), email, isOther)},
    });
    if (!role) {
        // A token outlives the list entry it was issued for, so taking a delegate out also ends
        // the sessions they have open in this account. A mere change of role leaves their tokens
        // alone.
        service.accounts.endTokens(change, (token) => token.accountID === accountID && !!token.delegate && isOther(token.delegate));
    }
    if (other !== undefined) {
        // The same fact seen from the other side, with the two accounts swapped. An address
        // without an account has no such side, and then only the sender's list changes.
        const delegators = updated(delegates(service, other, 'delegators'), own, (login) => login === own);
        change.mergeOwn(other, LODEXKEYS.ACCOUNT, {delegatedAccess: {delegators}});
        if (role) {
            // They may have had nothing to do with each other before
            change.tell(accountID, LODEXKEYS.PERSONAL_DETAILS_LIST, {[other]: personOf(service.world, other)});
            change.tell(other, LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: personOf(service.world, accountID)});
        }
    }
}

/** Nobody acts for the sender any more, nor the sender for others. */
export function endDelegations(call: Call) {
    const {service, accountID} = call;
    for (const {email} of delegates(service, accountID, 'delegates')) {
        setDelegate(call, textOf(email), undefined);
    }
    for (const {email} of delegates(service, accountID, 'delegators')) {
        const ownerID = service.accounts.find(textOf(email));
        if (ownerID !== undefined) {
            // setDelegate works from the account that lets somebody in, so the call is copied with
            // the owner as its account, and the sender becomes the delegate to remove. The copy
            // shares the change object, so both directions land in the same change.
            setDelegate({...call, accountID: ownerID}, service.accounts.loginOf(accountID), undefined);
        }
    }
}

/**
 * Adding a delegate and changing a role take the same steps; errorField only decides under which
 * of the two a wrong code is reported.
 */
function changeDelegate(errorField: 'addDelegate' | 'updateDelegateRole') {
    return (call: Call<'delegateEmail' | 'validateCode' | 'role'>): Answer | void => {
        const {service, accountID, text} = call;
        const email = service.accounts.normalize(text('delegateEmail'));
        // The code belongs to the sender's main login, not to the delegate's address. It is
        // checked before accountFor, so a wrong one gets as far as neither the other account nor
        // the lists.
        if (!service.accounts.takeCode(service.accounts.loginOf(accountID), text('validateCode'))) {
            return refused({delegatedAccess: {errorFields: {[errorField]: {[email]: errorNow(WRONG_CODE)}}}});
        }
        const delegateID = accountFor(call, email);
        // Comparing accounts instead of addresses also catches a sender who types a further login
        // of their own.
        if (delegateID === accountID) {
            refuse('Nobody needs to be let into their own account');
        }
        // The delegate is stored under their main login, whichever address was typed, because
        // CONNECT_AS_DELEGATE looks the role up by that login.
        setDelegate(call, service.accounts.loginOf(delegateID), text('role'));
    };
}

/** The accounting package of a workspace may insist on it for whoever administers that. */
function needsSecondFactor({world}: Service, accountID: number): boolean {
    // Both must hold for the same workspace: it has a xero connection, and the account is among
    // its admins. A plain member of it, or the admin of a workspace without the connection, is not
    // held to the second factor.
    return world
        .homesOf(accountID, 'policy_')
        .some((policyID) => !!policyOf(world, policyID)?.connections?.xero && adminsOf(world, policyID).includes(accountID));
}

/** A code sent to a login of the account proves that it belongs to the person. Gives the text of what is wrong with it, if anything. */
export function validateLogin(call: Call<'partnerUserID' | 'validateCode'>): string | undefined {
    const {service, change, accountID, text} = call;
    const {accounts} = service;
    const ownLogin = accounts.loginOf(accountID);
    // An empty partnerUserID stands for the main login, which is exempt from the list and lock
    // checks below.
    const login = accounts.normalize(text('partnerUserID') || ownLogin);
    // Adding a login takes the code of the default one, and that step must not be left out
    if (login !== ownLogin && !fieldsAt(service.world.view(accountID, LODEXKEYS.LOGIN_LIST))[login]) {
        refuse('The login belongs to no such account');
    }
    // A further one would let in whoever has it, who may be what the account is locked for
    if (login !== ownLogin && !notLocked.holds(call)) {
        refuse(notLocked.refusal);
    }
    // Somebody may have invited that address since it was added: no code makes it a part of this account any more
    if ((accounts.find(login) ?? accountID) !== accountID) {
        // A login that no account has falls back to accountID and passes. Only one that leads to a
        // different account ends here, before its code is tried.
        return 'contacts.genericFailureMessages.addContactMethod';
    }
    if (!accounts.takeCode(login, text('validateCode'))) {
        return WRONG_CODE;
    }
    change.mergeOwn(accountID, LODEXKEYS.LOGIN_LIST, {[login]: {partnerUserID: login, validatedDate: timeNow()}});
    // Taking the login out first keeps a repeated validation from listing it twice: with b and c
    // stored, validating b gives c, b.
    const others = (accounts.private(accountID)?.secondaryLogins ?? []).filter((other) => other !== login);
    // A further login leads to the account from now on
    accounts.changePrivate(change, accountID, login === ownLogin ? {validated: true} : {secondaryLogins: [...others, login]});
    return undefined;
}

/** New recovery codes would let any session switch the second factor off without it. */
const lacksSecondFactor = when(
    ({service, accountID}) => !service.accounts.private(accountID)?.requiresTwoFactorAuth,
    'Two-factor authentication is on already',
);

export const securityHandlers: Handlers = {
    [WRITE_COMMANDS.REQUEST_CONTACT_METHOD_VALIDATE_CODE]: allow(signedIn, ({service, text}) => service.accounts.sendCode(text('email'))),
    [WRITE_COMMANDS.ENABLE_TWO_FACTOR_AUTH]: allow(noLimitedDelegate, notLocked, lacksSecondFactor, ({service, change, accountID}) => {
        const recoveryCodes = Array.from({length: 8}, () => newSecret(4));
        const twoFactorSecret = service.accounts.newTwoFactorSecret();
        // This only prepares the second factor: requiresTwoFactorAuth stays as it is until
        // TWO_FACTOR_AUTH_VALIDATE has seen a right code, so whoever stops halfway is not shut
        // out. Until then the command can run again, and it replaces both the secret and the
        // codes.
        service.accounts.changePrivate(change, accountID, {recoveryCodes, twoFactorSecret});
        return {
            lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {recoveryCodes: recoveryCodes.join(', '), twoFactorAuthSecretKey: twoFactorSecret})],
        };
    }),
    [SIDE_EFFECT_REQUEST_COMMANDS.TWO_FACTOR_AUTH_VALIDATE]: allow(
        noLimitedDelegate,
        notLocked,
        ({service, change, accountID, authToken, text}) => {
            if (!service.accounts.isRightSecondFactor(change, accountID, text('twoFactorAuthCode'))) {
                return refused({errors: errorNow(getSecondFactorError(text('twoFactorAuthCode')))});
            }
            service.accounts.changePrivate(change, accountID, {requiresTwoFactorAuth: true});
            // Sessions from before this moment did not have to pass a second factor. The device of
            // the sender's token goes along so that endSessions can tell this one apart.
            service.accounts.endSessions(change, accountID, service.accounts.tokenOf(authToken)?.device);
            // Clears the error that an earlier wrong code left behind through refused.
            return {lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {errors: null})]};
        },
    ),
    [WRITE_COMMANDS.DISABLE_TWO_FACTOR_AUTH]: allow(noLimitedDelegate, notLocked, ({service, change, accountID, text}) => {
        // Comes before the code check, so no code is tried for a request that cannot succeed
        // anyway.
        if (needsSecondFactor(service, accountID)) {
            return refused({errorFields: {requiresTwoFactorAuth: errorNow('twoFactorAuth.twoFactorAuthRequired')}});
        }
        if (!service.accounts.isRightSecondFactor(change, accountID, text('twoFactorAuthCode'))) {
            return refused({errors: errorNow(getSecondFactorError(text('twoFactorAuthCode')))});
        }
        // The secret and the recovery codes go too, so old ones count for nothing if the second
        // factor is switched on again; enabling makes new ones.
        service.accounts.changePrivate(change, accountID, {requiresTwoFactorAuth: false, twoFactorSecret: undefined, recoveryCodes: []});
        return {lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {errorFields: {requiresTwoFactorAuth: null}})]};
    }),

    // A delegate may be what the account is locked for, so they are out until it is opened again
    [SIDE_EFFECT_REQUEST_COMMANDS.LOCK_ACCOUNT]: allow(noLimitedDelegate, ({service, change, accountID}) => {
        change.mergeOwn(accountID, LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {isLocked: true});
        // This ends the sessions that delegates have open, while the isLocked check in
        // CONNECT_AS_DELEGATE keeps them from opening new ones; the lock needs both. The list of
        // delegates stays as it is, so they can connect again after the unlocking.
        service.accounts.endTokens(change, (token) => token.accountID === accountID && !!token.delegate);
    }),
    // Nobody here reviews anything: asking is enough.
    [WRITE_COMMANDS.REQUEST_UNLOCK_ACCOUNT]: allow(noDelegate, ({change, accountID}) =>
        change.mergeOwn(accountID, LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {isLocked: false}),
    ),

    [READ_COMMANDS.OPEN_SECURITY_SETTINGS_PAGE]: allow(signedIn, ({service, accountID}) => {
        const lists = Object.fromEntries((['delegates', 'delegators'] as const).map((list) => [list, delegates(service, accountID, list)]));
        return {lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {delegatedAccess: lists})]};
    }),
    [WRITE_COMMANDS.ADD_DELEGATE]: allow(noDelegate, notLocked, changeDelegate('addDelegate')),
    [WRITE_COMMANDS.UPDATE_DELEGATE_ROLE]: allow(noDelegate, notLocked, changeDelegate('updateDelegateRole')),
    [WRITE_COMMANDS.REMOVE_DELEGATE]: allow(noDelegate, (call) =>
        setDelegate(call, call.service.accounts.normalize(call.text('delegateEmail')), undefined),
    ),
    [SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_AS_DELEGATE]: allow(noDelegate, ({service, change, accountID, authToken: ownToken, text}) => {
        const {accounts} = service;
        const ownerID = accounts.find(text('to'));
        const delegate = accounts.loginOf(accountID);
        // An unknown owner, a missing role and a locked account get the same answer, so the sender
        // does not learn which it was.
        if (ownerID === undefined || !accounts.roleOfDelegate(ownerID, delegate) || isLocked(service, ownerID)) {
            return NOT_AUTHORIZED;
        }
        // The token is the owner's and names the sender as its delegate. DISCONNECT_AS_DELEGATE
        // finds its way back by that name, and the endTokens calls above pick their tokens by it.
        const {authToken, encryptedAuthToken} = accounts.addToken(change, {
            accountID: ownerID,
            delegate,
            device: accounts.tokenOf(ownToken)?.device,
        });
        return {restrictedToken: authToken, encryptedAuthToken};
    }),
    [SIDE_EFFECT_REQUEST_COMMANDS.OPEN_OLD_DECK_LINK]: allow(signedIn, ({service, change, accountID, authToken}) => ({
        shortLivedAuthToken: service.accounts.addHandOverToken(change, {...service.accounts.tokenOf(authToken), accountID}),
    })),
    [SIDE_EFFECT_REQUEST_COMMANDS.DISCONNECT_AS_DELEGATE]: allow(signedIn, ({service, change, authToken}) => {
        const {accounts} = service;
        // Under such a token accountID is the owner's, so only the delegate named in it tells whom
        // to return to.
        const {delegate: requesterEmail = '', device} = accounts.tokenOf(authToken) ?? {};
        const requesterID = accounts.find(requesterEmail);
        if (requesterID === undefined) {
            return NOT_AUTHORIZED;
        }
        // The delegate's token is given up in exchange for an ordinary one on the same device, so
        // the two do not stay in use side by side.
        change.note(`token_${authToken}`, null);
        return {...accounts.addToken(change, {accountID: requesterID, device}), requesterID, requesterEmail};
    }),
};

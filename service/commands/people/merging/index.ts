/*
 * Moves a login, or a whole account, into the sender's account in two steps: one command sends a
 * code, the other redeems it. Both ask findMergeRefusal first, so a login that can't be merged is
 * turned down before a code goes out, and again when the code comes back. After that, a main login
 * brings everything along through bringOver, while a further one is cut off from its old account.
 * Either way takeLogins comes last and adds the logins to the sender.
 */
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, noDelegate, notLocked} from '../../../access';
import type {Answer, Call, Handlers} from '../../../Command';
import type {Service} from '../../../Service';
import {timeNow} from '../../../store/clock';
import {fieldsAt} from '../../../store/records';
import {errorNow, WRONG_CODE} from '../../errors';
import {refused} from '../security';
import {bringOver} from './bringOver';

export {bringOver} from './bringOver';

/** Why a login can't become a part of an account; nothing when it can. */
export function findMergeRefusal({accounts, world}: Service, accountID: number, login: string): string | undefined {
    const otherID = accounts.find(login);
    if (otherID === undefined) {
        return CONST.MERGE_ACCOUNT_RESULTS.ERR_NO_EXIST;
    }
    const other = accounts.private(otherID);
    const isLocked = !!fieldsAt(world.vault.read(`${otherID}`, LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS)).isLocked;
    // The first text found wins, so the order ranks the refusals; conditions that don't hold leave
    // false or undefined, which are passed over.
    return [
        otherID === accountID && CONST.MERGE_ACCOUNT_RESULTS.ERR_MERGE_SELF,
        other?.requiresTwoFactorAuth && CONST.MERGE_ACCOUNT_RESULTS.ERR_2FA,
        other?.singleSignOn === 'required' && CONST.MERGE_ACCOUNT_RESULTS.ERR_SAML_DOMAIN_CONTROL,
        isLocked && CONST.MERGE_ACCOUNT_RESULTS.ERR_ACCOUNT_LOCKED,
    ].find((refusal) => typeof refusal === 'string');
}

/** An account's further logins that nobody has proven yet. */
export const unprovenLoginsOf = ({accounts}: Service, accountID: number) =>
    (accounts.private(accountID)?.secondaryLogins ?? []).filter((login) => !accounts.isProven(accountID, login));

/** Lets further logins lead to the sender's account. It opens to those that are proven. */
export function takeLogins({service: {accounts}, change, accountID}: Call, logins: readonly string[], unproven: readonly string[]) {
    accounts.changePrivate(change, accountID, {secondaryLogins: [...(accounts.private(accountID)?.secondaryLogins ?? []), ...logins]});
    for (const partnerUserID of logins) {
        // An empty date marks a login that is still unproven.
        const validatedDate = unproven.includes(partnerUserID) ? '' : timeNow();
        change.mergeOwn(accountID, LODEXKEYS.LOGIN_LIST, {[partnerUserID]: {partnerUserID, validatedDate}});
    }
}

/** The other account comes with all that it holds. One of its further logins proves nothing about the rest, and comes alone. */
function mergeAccount(call: Call<'email' | 'validateCode'>): Answer | void {
    const {service, change, accountID, text} = call;
    const {accounts} = service;
    const login = accounts.normalize(text('email'));
    const otherID = accounts.find(login);
    const refusal = findMergeRefusal(service, accountID, login);
    // The code is tried last, so it isn't touched while something else refuses. If it fails, there
    // is no refusal to show and WRONG_CODE stands in.
    if (otherID === undefined || refusal || !accounts.takeMergeCode(login, text('validateCode'), accountID)) {
        return refused({mergeWithValidateCode: {errors: errorNow(refusal ?? WRONG_CODE)}});
    }
    // Read before the branches below change the other account.
    const others = accounts.private(otherID)?.secondaryLogins ?? [];
    // The code has just proven this login. With a main login a, a proven b and an unproven c, this
    // gives [c]: a and b get a date, c gets none.
    const unproven = unprovenLoginsOf(service, otherID).filter((other) => other !== login);
    const isFurther = others.includes(login);
    if (isFurther) {
        // The login is struck from its old account before takeLogins hands it to the sender, so it
        // doesn't stand under both.
        accounts.changePrivate(change, otherID, {secondaryLogins: others.filter((other) => other !== login)});
        change.mergeOwn(otherID, LODEXKEYS.LOGIN_LIST, {[login]: null});
        accounts.endSessions(change, otherID);
    } else {
        bringOver(call, otherID);
    }
    takeLogins(call, isFurther ? [login] : [login, ...others], unproven);
}

export const mergingHandlers: Handlers = {
    [WRITE_COMMANDS.GET_VALIDATE_CODE_FOR_ACCOUNT_MERGE]: allow(noDelegate, notLocked, ({service, accountID, text}) => {
        const refusal = findMergeRefusal(service, accountID, text('email'));
        if (refusal) {
            return refused({getValidateCodeForAccountMerge: {errors: errorNow(refusal)}});
        }
        // The code is tied to the sender's account ID, the same one that takeMergeCode gets later.
        service.accounts.sendCode(service.accounts.normalize(text('email')), accountID);
    }),
    [WRITE_COMMANDS.MERGE_WITH_VALIDATE_CODE]: allow(noDelegate, notLocked, mergeAccount),
};

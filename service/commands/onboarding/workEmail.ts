/*
 * Connects a work address with an account that is still in its setup. addWorkEmail attaches a free
 * address right away, as a login yet to be proven. If the address has an account, it sends a code
 * there, and mergeIntoAccount finishes the job in a second command. Both test the pair with
 * leadsNowhere, as things may have changed between the two.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {refuse} from '../../access';
import type {Answer, Call} from '../../Command';
import {settle} from '../../chats/newcomers';
import {bringOver, findMergeRefusal, takeLogins, unprovenLoginsOf} from '../people/merging';
import {currencyAt, signIn} from '../people/signIn';
import {isCompanyAddress, noteColleagues, unprovenWorkEmailOf} from '../workspaces/colleagues';

const {NVP_ONBOARDING, LOGIN_LIST} = LODEXKEYS;

/** A newcomer joins an account by its default login only. Neither of the two may be one that can't be merged. */
const leadsNowhere = ({service, accountID}: Call, otherID: number, login: string) =>
    service.accounts.loginOf(otherID) !== login ||
    !!findMergeRefusal(service, accountID, login) ||
    !!findMergeRefusal(service, otherID, service.accounts.loginOf(accountID));

const refuseMerge = (message: string) => refuse({jsonCode: CONST.JSON_CODE.TLV_ERROR, message});

/** An address that has an account needs its code at once. Any other joins this account, and counts once it is proven. */
export function addWorkEmail(call: Call<'workEmail'>) {
    const {service, change, accountID, text} = call;
    const {accounts} = service;
    const login = accounts.normalize(text('workEmail'));
    const otherID = accounts.find(login);
    if (!isCompanyAddress(login) || (otherID !== undefined && leadsNowhere(call, otherID, login))) {
        refuse('This address cannot be added');
    }
    // Nothing is attached on this path. The flag marks the setup as waiting for the code that
    // mergeIntoAccount takes.
    if (otherID !== undefined) {
        accounts.sendCode(login);
        change.mergeOwn(accountID, NVP_ONBOARDING, {shouldValidate: true});
        return;
    }
    const earlier = unprovenWorkEmailOf(call);
    // The new login comes after the earlier one, so entering the same address twice keeps its
    // entry: the later key wins over the null.
    change.mergeOwn(accountID, LOGIN_LIST, {...(earlier && {[earlier]: null}), [login]: {partnerUserID: login, validatedDate: ''}});
    change.mergeOwn(accountID, NVP_ONBOARDING, {shouldValidate: null, isMergeAccountStepCompleted: true});
    accounts.changePrivate(change, accountID, {workEmail: login});
    if (noteColleagues(call, accountID, login)) {
        accounts.sendCode(login);
    }
}

/** Brings the new account into that of the work address, to which its login leads from now on. */
export function mergeIntoAccount(call: Call<'validateCode' | 'workEmail'>): Answer {
    const {service, change, accountID, text} = call;
    const {accounts, world} = service;
    const login = accounts.normalize(text('workEmail'));
    const otherID = accounts.find(login);
    if (otherID === undefined || leadsNowhere(call, otherID, login)) {
        return refuseMerge('These accounts cannot be merged');
    }
    // Comes after the other checks, so a pair that cannot be merged is refused before the code is
    // looked at.
    if (!accounts.takeCode(login, text('validateCode'))) {
        refuseMerge(CONST.MERGE_ACCOUNT_INVALID_CODE_ERROR);
    }
    // Read before the steps below move the logins to the other account.
    const ownLogin = accounts.loginOf(accountID);
    const {validated = false, secondaryLogins = []} = accounts.private(accountID) ?? {};
    if (!world.hasClients(otherID) && world.homesOf(otherID, 'policy_').length === 0) {
        settle(world, change, otherID, true, currencyAt(call.locale));
        noteColleagues(call, otherID, login);
    }
    const unproven = unprovenLoginsOf(call.service, accountID);
    const answer = signIn(call, otherID);
    // From here on the surviving account acts, while accountID still names the one that is brought
    // over.
    const heir = {...call, accountID: otherID};
    bringOver(heir, accountID);
    // The own login goes along as a proven one only if the account was validated. Otherwise it is
    // entered below with an empty date, still to be proven.
    takeLogins(heir, validated ? [ownLogin, ...secondaryLogins] : secondaryLogins, unproven);
    if (!validated) {
        change.mergeOwn(otherID, LOGIN_LIST, {[ownLogin]: {partnerUserID: ownLogin, validatedDate: ''}});
    }
    change.mergeOwn(otherID, NVP_ONBOARDING, {isMergeAccountStepCompleted: true});
    return answer;
}

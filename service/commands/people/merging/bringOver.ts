import {pickBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {expensesOf, personOf, policyOf, reportOf, restateReportsOf, settleReport, settleWorkspace} from '../../../books';
import {refreshLastMessage} from '../../../chats/chats';
import type {Call} from '../../../Command';
import {changeBetween, fieldsAt, isFields, textOf} from '../../../store/records';
import type {Scope} from '../../../store/Vault';
import {findFiled} from '../../expenses/changing/filed';
import {moveFiled} from '../../expenses/changing/moving';
import {settleOrDrop} from '../../expenses/changing/removing';
import {canBePaid, book} from '../../payments/balance';
import {linkWallet, releasePayments, walletOf} from '../../payments/accounts';
import {chooseDefaultWorkspace} from '../../workspaces/membership';
import {delegates, endDelegations, setDelegate} from '../security';
import {findTwins} from './findTwins';
import {inherit, joined, type Succession} from './inherit';

const {ACCOUNT, BANK_ACCOUNT_LIST, CARD_LIST, DARUZUZION, FUND_LIST, LOGIN_LIST, PERSONAL_DETAILS_LIST, SAVED_SEARCHES} = LODEXKEYS;
const {NVP_PRIVATE_VACATION_DELEGATE, NVP_TALLIVO_COMPANY_CARDS_CUSTOM_NAMES} = LODEXKEYS;
const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS} = DARUZUZION;
const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;

/** Besides records with an ID, these lists of an account come along. All else in it is settings and status. */
const LISTS: string[] = [BANK_ACCOUNT_LIST, CARD_LIST, FUND_LIST, SAVED_SEARCHES, NVP_TALLIVO_COMPANY_CARDS_CUSTOM_NAMES];
/** What lets people in, and answers that were given once, name nobody anew. */
const LEFT_ALONE = new RegExp(`^(${ACCOUNT}|${LOGIN_LIST}|${PERSONAL_DETAILS_LIST})$|^(account|device|reply|token|viewer)_`);

const hasID = (key: string) => Object.values(DARUZUZION).some((family) => key.startsWith(family));
const idIn = (key: string) => key.slice(key.lastIndexOf('_') + 1);

/** Whom the former account had let in stays outside; who had let it in finds the heir there. */
function passDelegations(call: Call, {former, heir}: Succession) {
    const {accounts} = call.service;
    const delegators = delegates(call.service, former.accountID, 'delegators');
    endDelegations({...call, accountID: former.accountID});
    for (const {email, role} of delegators) {
        const ownerID = accounts.find(textOf(email));
        if (ownerID !== undefined && ownerID !== heir.accountID && !accounts.roleOfDelegate(ownerID, heir.login)) {
            setDelegate({...call, accountID: ownerID}, heir.login, textOf(role));
        }
    }
}

/** Puts the heir in the place of the former account in all records but its own. */
function renameEverywhere({service: {world}, change}: Call, succession: Succession) {
    const {former, ids} = succession;
    const people = Object.keys(world.shared(PERSONAL_DETAILS_LIST)).map(Number);
    const scopes: Scope[] = ['shared', 'service', ...people.filter((id) => id !== former.accountID).map((id): Scope => `${id}`)];
    for (const scope of scopes) {
        for (const [key, value] of world.vault.entries(scope).filter(([name]) => !LEFT_ALONE.test(name) && !ids.has(idIn(name)))) {
            const next = inherit(value, succession);
            if (next === value) {
                continue;
            }
            if (scope === 'service') {
                change.note(key, next);
            } else if (scope !== 'shared') {
                change.setOwn(Number(scope), key, next);
            } else if (isFields(value) && isFields(next)) {
                change.merge(key, changeBetween(value, next));
            } else {
                change.set(key, next);
            }
        }
    }
}

/** Goes on with a chat in another of the same purpose, and leads whoever has it open there. */
function continueChat({service: {world}, change}: Call, succession: Succession, goneID: string, keptID: string) {
    const {former, heir} = succession;
    const [goneKey, keptKey] = [`${REPORT}${goneID}`, `${REPORT}${keptID}`];
    const {participants: gonePeople, iouReportID: goneReportID} = fieldsAt(inherit(world.shared(goneKey), succession));
    const {participants: keptPeople, iouReportID = goneReportID} = world.shared(keptKey);
    const participants = joined(keptPeople, gonePeople);
    for (const viewerID of world.index.accountsSeeing(`report_${goneID}`)) {
        const readerID = viewerID === former.accountID ? heir.accountID : viewerID;
        const gone = fieldsAt(world.view(viewerID, goneKey));
        const keptReadTime = textOf(fieldsAt(world.view(readerID, keptKey)).lastReadTime);
        // What was still to be read there is still to be read here
        if (textOf(gone.lastReadTime) < textOf(gone.lastVisibleActionCreated) && textOf(gone.lastReadTime) < keptReadTime) {
            change.mergeOwn(readerID, keptKey, {lastReadTime: gone.lastReadTime});
        }
        change.setOwn(readerID, goneKey, {reportID: goneID, preexistingReportID: keptID, participants});
    }
    const entries = fieldsAt(inherit(world.shared(`${REPORT_ACTIONS}${goneID}`), succession));
    const brought = pickBy(entries, (entry) => fieldsAt(entry).actionName !== ACTIONS.TYPE.CREATED);
    change.set(`${REPORT_ACTIONS}${keptID}`, {...world.shared(`${REPORT_ACTIONS}${keptID}`), ...brought});
    change.merge(keptKey, {participants, iouReportID});
    for (const family of [REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS, REPORT]) {
        change.set(`${family}${goneID}`, null);
    }
    refreshLastMessage(world, change, keptID);
}

/** Takes what the former account held for itself. The heir's own records, settings and status stay. */
function takeOwnRecords(call: Call, succession: Succession) {
    const {service, change, accountID} = call;
    const {world} = service;
    const {former, ids} = succession;
    const [own, other] = [accountID, former.accountID].map((id) => walletOf(world, id));
    for (const [key, value] of world.vault.entries(`${former.accountID}`)) {
        if (hasID(key) ? !ids.has(idIn(key)) : LISTS.includes(key)) {
            change.setOwn(accountID, key, joined(world.vault.read(`${accountID}`, key), inherit(value, succession)));
        }
        change.setOwn(former.accountID, key, null);
    }
    for (const [key, trip] of world.vault.entries('service', `trip_${former.accountID}_`)) {
        change.note(`trip_${accountID}_${idIn(key)}`, trip);
        change.note(key, null);
    }
    const linkedID = own?.walletLinkedAccountID ?? other?.walletLinkedAccountID;
    if (linkedID) {
        linkWallet(call, accountID, linkedID);
    }
    if (other?.currentBalance) {
        book(call, accountID, {kind: 'received', name: former.displayName, amount: other.currentBalance});
    }
    if (canBePaid(world, accountID)) {
        releasePayments(call, accountID);
    }
}

/** Nobody owes themselves: what one account asked of the other is only tracked from now on. */
function endOwnDebts(call: Call) {
    const {service, accountID} = call;
    const {world} = service;
    for (const report of world.homesOf(accountID, 'report_').map((reportID) => reportOf(world, reportID))) {
        const isOwnDebt = report?.type === TYPE.IOU && report.ownerAccountID === accountID && report.managerID === accountID;
        if (isOwnDebt && report.statusNum !== STATUS_NUM.REIMBURSED) {
            for (const {transactionID} of expensesOf(world, report.reportID)) {
                moveFiled(call, findFiled(call, transactionID), undefined);
            }
            settleOrDrop(call, report);
        }
    }
}

/** Works out anew what follows for the workspaces and debts in which the former account had a part. */
function settleAll(call: Call, policyIDs: readonly string[]) {
    const {service, change, accountID} = call;
    const {world} = service;
    const touched = new Set(change.writes.map(({key}) => key));
    const reportIDs = world.homesOf(accountID, 'report_').filter((reportID) => touched.has(`${REPORT}${reportID}`));
    for (const reportID of reportIDs.filter((id) => reportOf(world, id)?.type === TYPE.IOU)) {
        settleReport(call, reportID);
    }
    for (const policyID of policyIDs) {
        settleWorkspace(call, policyID);
    }
}

/**
 * Brings all that another account holds over to the sender's, and ends that account: in every record, old messages included, the
 * sender takes its place. Where both had a chat of one kind, the sender's own goes on with what was said in the other.
 */
export function bringOver(call: Call, formerID: number) {
    const {service, change, accountID} = call;
    const {accounts, world} = service;
    const [former, heir] = [formerID, accountID].map((id) => {
        const {login, displayName, avatar} = personOf(world, id);
        return {accountID: id, login: textOf(login), displayName: textOf(displayName), avatar: textOf(avatar)};
    }) as [Succession['former'], Succession['heir']];
    const ids = findTwins(world, {former, heir, ids: new Map()});
    const succession = {former, heir, ids};
    const policyIDs = world.homesOf(formerID, 'policy_').filter((policyID) => !ids.has(policyID));

    passDelegations(call, succession);
    accounts.endSessions(change, formerID);
    const formerAccountIDs = [accountID, formerID].flatMap((id) => accounts.private(id)?.formerAccountIDs ?? []);
    accounts.changePrivate(change, accountID, {formerAccountIDs: [...formerAccountIDs, formerID]});
    change.note(`account_${formerID}`, null);
    renameEverywhere(call, succession);
    for (const [goneID, keptID] of ids) {
        if (policyOf(world, goneID)) {
            [POLICY, POLICY_CATEGORIES, POLICY_TAGS].forEach((family) => change.set(`${family}${goneID}`, null));
        } else {
            continueChat(call, succession, goneID, keptID);
        }
    }
    takeOwnRecords(call, succession);
    for (const policyID of policyIDs) {
        const {role} = fieldsAt(world.shared(`${POLICY}${policyID}`), 'employeeList', heir.login);
        change.setOwn(accountID, `${POLICY}${policyID}`, {role});
    }
    chooseDefaultWorkspace(call, accountID);
    if (fieldsAt(world.vault.read(`${accountID}`, NVP_PRIVATE_VACATION_DELEGATE)).delegate === heir.login) {
        change.mergeOwn(accountID, NVP_PRIVATE_VACATION_DELEGATE, {creator: null, delegate: null});
    }
    // Told whole, since those who knew only the former account have not heard of the heir
    change.merge(PERSONAL_DETAILS_LIST, {[formerID]: null, [accountID]: world.shared(PERSONAL_DETAILS_LIST)[accountID]});
    endOwnDebts(call);
    settleAll(call, policyIDs);
    restateReportsOf(call, accountID);
}

import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {buildOptimisticPersonalDetails, findNewAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import {getDefaultApprover, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/Report';
import type {LodexData} from '@src/types/lodex/Request';
import type {Accountant} from '@src/types/lodex/Transaction';
import {getPerson} from '../create/expenseChat';

const {POLICY, REPORT} = LODEXKEYS.DARUZUZION;
const {ADMIN} = CONST.POLICY.ROLE;
const {ADD, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

function makeAdmin(policyID: string, email: string): LodexData {
    const policy = getPolicy(policyID);
    const member = policy?.employeeList?.[email];
    if (member?.role === ADMIN) {
        return {};
    }
    const change = member
        ? {role: ADMIN, pendingAction: UPDATE}
        : {email, role: ADMIN, submitsTo: getDefaultApprover(policy), pendingAction: ADD};
    return optimisticMerge(`${POLICY}${policyID}`, {employeeList: {[email]: change}});
}

/** Makes an accountant an admin of a chat's workspace and a member of that chat, as far as they are not. Nothing without one. */
export function inviteAccountant(accountant: Accountant | undefined, {reportID, policyID, participants}: Report) {
    if (!accountant?.login || !accountant.accountID || !policyID) {
        return undefined;
    }
    const {login, accountID} = getPerson(accountant);
    const {newLogins, newAccountIDs} = findNewAccounts([login], [accountID]);
    const key = `${REPORT}${reportID}` as const;
    const joining = participants?.[accountID]
        ? {}
        : optimisticMerge(key, {participants: {[accountID]: {notificationPreference: 'always'}}});
    // The service names somebody whom this client has made up by their real account.
    const madeUp = newAccountIDs.length > 0 ? {successData: optimisticMerge(key, {participants: {[accountID]: null}}).optimisticData} : {};
    return {
        parameters: {accountantEmail: login},
        lodexData: joinUpdates(makeAdmin(policyID, login), joining, madeUp, buildOptimisticPersonalDetails(newLogins, newAccountIDs)),
    };
}

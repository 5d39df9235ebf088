import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {refuse} from '../../access';
import {settleWorkspace} from '../../books';
import type {Answer, Call} from '../../Command';
import {mergeUpdate} from '../../store/records';
import {errorNow} from '../errors';
import {endWorkspace} from './lifecycle';
import {takeOver} from './members';
import {relieveMember} from './membership';
import {workspaceOf} from './workspace';

const {ROLE, TYPE} = CONST.POLICY;

/** The client names the workspace before it asks, unless the other admin has left only now. */
const NO_OTHER_ADMIN = (): Answer => ({
    jsonCode: 403,
    message: 'Others would have no admin',
    lodexData: [mergeUpdate(LODEXKEYS.FORMS.CLOSE_ACCOUNT_FORM, {errors: errorNow('common.genericErrorMessage')})],
});

/**
 * Whoever closes their account stays a plain member at most, since the next to sign up with the address may be somebody else. Another
 * admin has what they were in a workspace, and one without anybody else ends.
 */
export function retireFromWorkspaces(call: Call) {
    const {accounts, world} = call.service;
    const login = accounts.loginOf(call.accountID);
    for (const policyID of world.homesOf(call.accountID, 'policy_')) {
        const workspace = workspaceOf(call, policyID);
        const {type, owner, employeeList = {}} = workspace.policy;
        const others = Object.entries(employeeList).filter(([other]) => other !== login);
        if (type === TYPE.PERSONAL) {
            continue;
        }
        if (others.length === 0) {
            endWorkspace(call, policyID);
            continue;
        }
        if (owner === login) {
            const admins = others.flatMap(([other, {role}]) => (role === ROLE.ADMIN && accounts.find(other)) || []);
            takeOver(workspaceOf({...call, accountID: admins[0] ?? refuse(NO_OTHER_ADMIN())}, policyID));
        }
        relieveMember(workspace, login);
        settleWorkspace(call, policyID);
    }
}

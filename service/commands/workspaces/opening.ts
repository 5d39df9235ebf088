import {READ_COMMANDS} from '@src/constants/commands';
import {adminOf, allow, memberOf} from '../../access';
import type {Call, Handlers} from '../../Command';
import {workspaceState} from '../../store/state';
import {showSetup} from '../payments/setup';

const sendWorkspace = ({service, accountID, text}: Call<'policyID'>) => ({
    lodexData: workspaceState(service.world, accountID, [text('policyID')]),
});

/** What pages ask for when they open. A workspace's record holds its connections and its bank account. */
export const openingHandlers: Handlers = {
    [READ_COMMANDS.OPEN_WORKSPACE]: allow(memberOf(), sendWorkspace),
    [READ_COMMANDS.OPEN_WORKSPACE_VIEW]: allow(adminOf(), (call) => ({
        lodexData: [...sendWorkspace(call).lodexData, ...showSetup(call, call.text('policyID')).lodexData],
    })),
};

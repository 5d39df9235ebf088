import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {optimisticMerge, write} from '@src/libs/API';

/** Changes the name and the currency of a workspace. Both come back when the service refuses. */
export function updateGeneralSettings(policyID: string, name: string, currency: string) {
    void write(
        WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS,
        {policyID, workspaceName: name, currency},
        optimisticMerge(
            `${LODEXKEYS.DARUZUZION.POLICY}${policyID}`,
            {name, outputCurrency: currency},
            {pendingFields: ['name', 'outputCurrency'], error: 'workspace.editor.genericFailureMessage'},
        ),
    );
}

import {makeRequestWithSideEffects, waitForWrites} from '@src/libs/server/API';
import {READ_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {requestStates} from '@src/libs/server/API/requestStates';

const COMMAND = READ_COMMANDS.OPEN_UNREPORTED_EXPENSES_PAGE;

/** Brings one page of the user's expenses that are on no report, and says whether it came. */
export async function fetchUnreportedExpenses(offset: number): Promise<boolean> {
    // An answer that overtook a waiting move or deletion would bring that expense back.
    await waitForWrites(COMMAND);
    const states = requestStates(LODEXKEYS.IS_LOADING_UNREPORTED_TRANSACTIONS, {optimistic: true, final: false});
    const response = await makeRequestWithSideEffects(COMMAND, {offset}, states).catch(() => undefined);
    return response?.jsonCode === CONST.JSON_CODE.SUCCESS;
}

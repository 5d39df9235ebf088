import Lodex from '@lodex';
import type CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** Lets the create menu offer the same again, for the same chat. */
export function rememberQuickAction(action: ValueOf<typeof CONST.QUICK_ACTIONS>, chatReportID: string) {
    void Lodex.set(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, {action, chatReportID});
}

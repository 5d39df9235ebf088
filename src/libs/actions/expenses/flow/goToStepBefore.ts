import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {openCreateStartStep} from '@src/libs/actions/expenses/draft';
import {isPerDiemRequest} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {StepParams} from '@src/types/ExpenseStep';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {CREATE, SUBMIT, TRACK} = CONST.IOU.TYPE;
const {STEP_CONFIRMATION, STEP_SUBRATE, STEP_TIME} = SCREENS.MONEY_REQUEST;

/** Leads back from a step of a new expense that has no other under it. The step before shows what the draft holds. */
export function goToStepBefore(
    screen: string,
    {action, iouType, transactionID, reportID, backToReport}: StepParams,
    draft: Transaction & {startReportID: string},
) {
    // Whom it is for was still open on the first page.
    const firstType = draft.isFromGlobalCreate && (iouType === SUBMIT || iouType === TRACK) ? CREATE : iouType;
    const flow = [action, firstType, transactionID, reportID] as const;
    if (isPerDiemRequest(draft)) {
        if (screen === STEP_CONFIRMATION) {
            Navigation.goBack(ROUTES.MONEY_REQUEST_STEP_SUBRATE.getRoute(...flow, 0));
            return;
        }
        if (screen === STEP_SUBRATE) {
            Navigation.goBack(ROUTES.MONEY_REQUEST_STEP_TIME.getRoute(...flow));
            return;
        }
        // In a chat the first page asks for the destination.
        if (screen === STEP_TIME && draft.isFromGlobalCreate) {
            Navigation.goBack(ROUTES.MONEY_REQUEST_STEP_DESTINATION.getRoute(...flow));
            return;
        }
    } else if (screen === STEP_CONFIRMATION && draft.participantsAutoAssigned === false) {
        Navigation.goBack(ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS.getRoute(...flow));
        return;
    }
    openCreateStartStep(draft.iouRequestType ?? CONST.IOU.REQUEST_TYPE.MANUAL, firstType, transactionID, draft.startReportID, backToReport);
}

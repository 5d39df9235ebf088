import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {translateLocal} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';
import {startDistanceRequest, startMoneyRequest} from './start';

const {ADD_UNREPORTED_EXPENSE, CREATE_NEW_EXPENSE, TRACK_DISTANCE_EXPENSE} = CONST.REPORT.ADD_EXPENSE_OPTIONS;
const {SUBMIT} = CONST.IOU.TYPE;

interface WaysBack {
    /** The report to show once the expense is made. */
    backToReport?: string;
    /** The route that the list of unreported expenses returns to. */
    backTo?: string;
    /** How the user measured a distance the last time. */
    lastDistanceExpenseType?: Parameters<typeof startDistanceRequest>[2];
}

/** The three ways in which an expense comes to a report; each icon by its name. */
export function getAddExpenseDropdownOptions(reportID: string | undefined, {backToReport, backTo, lastDistanceExpenseType}: WaysBack = {}) {
    const withReport = (open: (id: string) => void) => () => {
        if (reportID) {
            open(reportID);
        }
    };
    return [
        {
            value: CREATE_NEW_EXPENSE,
            text: translateLocal('iou.createExpense'),
            icon: 'plus',
            onSelected: withReport((id) => startMoneyRequest(SUBMIT, id, undefined, false, backToReport)),
        },
        {
            value: TRACK_DISTANCE_EXPENSE,
            text: translateLocal('iou.trackDistance'),
            icon: 'location-pin',
            onSelected: withReport((id) => startDistanceRequest(SUBMIT, id, lastDistanceExpenseType, false, backToReport)),
        },
        {
            value: ADD_UNREPORTED_EXPENSE,
            text: translateLocal('iou.addUnreportedExpense'),
            icon: 'receipt',
            onSelected: () =>
                Navigation.navigate(ROUTES.ADD_UNREPORTED_EXPENSE.getRoute(reportID ?? CONST.REPORT.UNREPORTED_REPORT_ID, backTo)),
        },
    ] as const;
}

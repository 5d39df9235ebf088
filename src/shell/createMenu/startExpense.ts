import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {setSelectedTab} from '@src/libs/actions/interface/Tab';
import Navigation from '@src/libs/Navigation/Navigation';
import {rand64} from '@src/libs/basics/NumberUtils';
import type {ValueOf} from '@src/types/utils/ValueOf';

type ExpenseType = ValueOf<typeof CONST.IOU.TYPE>;
type RequestType = ValueOf<typeof CONST.IOU.REQUEST_TYPE>;

/** Opens the steps that make an expense, on the tab of its kind. Without a report the user chooses who it is for. */
export function startExpense(
    requestType: RequestType,
    {type = CONST.IOU.TYPE.CREATE, reportID}: {type?: ExpenseType; reportID?: string} = {},
) {
    const {ACTION, OPTIMISTIC_TRANSACTION_ID} = CONST.IOU;
    setSelectedTab(CONST.TAB.IOU_REQUEST_TYPE, requestType);
    const isDistance = requestType === CONST.IOU.REQUEST_TYPE.DISTANCE;
    const route = isDistance ? ROUTES.DISTANCE_REQUEST_CREATE : ROUTES.MONEY_REQUEST_CREATE;
    Navigation.navigate(route.getRoute(ACTION.CREATE, type, OPTIMISTIC_TRANSACTION_ID, reportID ?? rand64()));
}

import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Step} from '../useStep';

/** Opens a step for the expense that the confirmation shows, and has it come back. */
export function getStepOpener({params: {action, iouType, reportID}, expense: {transactionID}}: Step) {
    const getAddress = (route: {getRoute: (action: string, iouType: string, transactionID: string, reportID: string) => string}) =>
        getUrlWithBackToParam(route.getRoute(action, iouType, transactionID, reportID), Navigation.getActiveRoute());
    return {getAddress, open: (route: Parameters<typeof getAddress>[0]) => () => Navigation.navigate(getAddress(route))};
}

import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Report} from '@src/types/lodex/reports/Report';

/** Opens the notes on a chat, or the page that writes the first one. */
export function navigateToReportPrivateNotes({reportID, privateNotes}: Report, accountID: number, backTo?: string) {
    const hasNotes = Object.values(privateNotes ?? {}).some(({note}) => note);
    Navigation.navigate(
        hasNotes ? ROUTES.PRIVATE_NOTES_LIST.getRoute(reportID, backTo) : ROUTES.PRIVATE_NOTES_EDIT.getRoute(reportID, accountID, backTo),
    );
}

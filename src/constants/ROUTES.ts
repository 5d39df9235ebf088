import {publicRoutes} from './navigation/public';
import {chatRoutes} from './navigation/chat';
import {expensesRoutes} from './navigation/expenses';
import {searchRoutes} from './navigation/search';
import {settingsRoutes} from './navigation/settings';
import {modalsRoutes} from './navigation/modals';
import {workspacesRoutes} from './navigation/workspaces';
import {accountingRoutes} from './navigation/accounting';
import {travelRoutes} from './navigation/travel';
import {debugRoutes} from './navigation/debug';

import SCREENS from './SCREENS';

export {getAttachmentModalScreenRoute} from './navigation/attachment';
export {getUrlWithBackToParam} from './navigation/route';

/** Every address of the client: a plain text, or a template with the builder of its addresses. */
const ROUTES = {
    ...publicRoutes,
    ...chatRoutes,
    ...expensesRoutes,
    ...searchRoutes,
    ...settingsRoutes,
    ...modalsRoutes,
    ...workspacesRoutes,
    ...accountingRoutes,
    ...travelRoutes,
    ...debugRoutes,
} as const;

/** The last segment of every step that verifies the account. @public */
export const VERIFY_ACCOUNT = 'verify-account';

/** Parameters that a screen's address carries in its query without naming them in its template. */
export const EXTRA_ROUTE_PARAMS: Record<string, readonly string[] | undefined> = {
    [SCREENS.WORKSPACE.INITIAL]: ['backTo'],
};

export default ROUTES;

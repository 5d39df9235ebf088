import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {setShouldForceOffline} from '@src/libs/server/Network/networkState';
import {getCurrentAccountID, isOfAnother} from '@src/libs/server/Network/NetworkStore';
import * as PersistedRequests from '@src/libs/server/Network/PersistedRequests';
import {pause, unpause} from '@src/libs/server/Network/SequentialQueue';
import {setRefusedAside} from '@src/libs/server/Network/setAside';
import type {Session} from '@src/types/lodex/people/Session';
import {KEYS_TO_PRESERVE} from '@src/constants/keysToPreserve';
import {openApp} from './openApp';

const {ACCOUNT, IS_USING_IMPORTED_STATE, PERSISTED_REQUESTS, PRESERVED_USER_SESSION, SESSION} = LODEXKEYS;

/** Remembers who is signed in while the records of somebody else are looked at. */
export function keepSessionAside(session: Session) {
    return Lodex.set(PRESERVED_USER_SESSION, session);
}

export function setImportedStateFlag(isUsingImportedState: boolean) {
    return Lodex.set(IS_USING_IMPORTED_STATE, isUsingImportedState);
}

/** The account is loaded first; the changes that still waited follow in their order. */
function putOpenAppFirst() {
    const isOpenApp = ({command}: {command: string}) => command === WRITE_COMMANDS.OPEN_APP;
    return Lodex.modify(PERSISTED_REQUESTS, (requests = []) => [
        ...requests.filter(isOpenApp),
        ...requests.filter((request) => !isOpenApp(request)),
    ]);
}

/**
 * Throws all records of the account away and loads them anew. Changes that have not been sent, or were refused, stay stored all the while,
 * so that neither a crash nor a failed start loses one; those made on imported records go.
 */
export async function clearLodexAndResetApp(shouldNavigateToHomepage = false): Promise<void> {
    const isUsingImportedState = !!Lodex.getCached(IS_USING_IMPORTED_STATE);
    const preservedSession = Lodex.getCached(PRESERVED_USER_SESSION);
    const accountID = getCurrentAccountID();
    pause();
    try {
        PersistedRequests.rollbackOngoingRequest();
        await PersistedRequests.refresh();
        Navigation.clearPreloadedRoutes();
        if (!isUsingImportedState) {
            await setRefusedAside();
        }
        await Lodex.clear(
            isUsingImportedState ? KEYS_TO_PRESERVE.filter((key) => key !== ACCOUNT) : [...KEYS_TO_PRESERVE, PERSISTED_REQUESTS],
        );
        if (isUsingImportedState) {
            await setShouldForceOffline(false);
        }
        if (isOfAnother(accountID)) {
            // Signed out meanwhile: what is loaded now would stay there for whoever signs in next.
            return;
        }
        if (shouldNavigateToHomepage) {
            Navigation.navigate(ROUTES.HOME);
        }
        if (preservedSession) {
            await Lodex.multiSet({[SESSION]: preservedSession, [PRESERVED_USER_SESSION]: null});
        }
        await openApp();
        await putOpenAppFirst();
    } catch (error) {
        Log.alert('[App] The records could not be reset', {error});
    } finally {
        unpause();
    }
}

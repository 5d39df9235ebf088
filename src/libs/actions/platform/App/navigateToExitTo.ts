import Log from '@src/libs/diagnostics/Log';
import {findNavigationStateFromPath} from '@src/libs/Navigation/helpers/getNavigationStateFromPath';
import {maskPath} from '@src/libs/Navigation/helpers/paths';
import Navigation from '@src/libs/Navigation/Navigation';

/** Opens the route that a link from outside names, once the signed-in screens are there. What is no route of the client is left alone. */
export async function navigateToExitTo(exitTo: string): Promise<void> {
    if (!findNavigationStateFromPath(exitTo)) {
        Log.warn('[Navigation] The link names a route that does not exist', {exitTo: maskPath(exitTo)});
        return;
    }
    await Navigation.waitForProtectedRoutes();
    Navigation.navigate(exitTo);
}

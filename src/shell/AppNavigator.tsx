/*
 * Chooses between the screens of users and those of visitors, and loads either only when it is
 * first drawn.
 */
import {lazyRetry} from '@src/libs/platform/lazyRetry';
import {onDemand} from '@src/libs/platform/onDemand';
import {loadForUser, preloadForOffline} from './loadForUser';

/**
 * The start comes before the screens are handed over, so none is drawn before it. If loading
 * fails, nothing has started.
 */
async function startAuthScreens() {
    const {AuthScreens, startForUser} = await loadForUser();
    startForUser();
    preloadForOffline();
    return {default: AuthScreens};
}

const AuthScreens = onDemand(() => lazyRetry(startAuthScreens));
const PublicScreens = onDemand(() => lazyRetry(async () => ({default: (await import('./PublicScreens')).PublicScreens})));

/** The client as it is for somebody signed in, or for a visitor. */
export function AppNavigator({authenticated}: {authenticated: boolean}) {
    return authenticated ? <AuthScreens /> : <PublicScreens />;
}

import {lazy, Suspense} from 'react';
import {lazyRetry} from '@src/libs/platform/lazyRetry';
import {loadForUser, preloadForOffline} from './loadForUser';

async function startAuthScreens() {
    const {AuthScreens, startForUser} = await loadForUser();
    startForUser();
    preloadForOffline();
    return {default: AuthScreens};
}

const AuthScreens = lazy(() => lazyRetry(startAuthScreens));
const PublicScreens = lazy(() => lazyRetry(async () => ({default: (await import('./PublicScreens')).PublicScreens})));

/** The client as it is for somebody signed in, or for a visitor. */
export function AppNavigator({authenticated}: {authenticated: boolean}) {
    return <Suspense fallback={null}>{authenticated ? <AuthScreens /> : <PublicScreens />}</Suspense>;
}

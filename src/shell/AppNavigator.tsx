import {lazy, Suspense} from 'react';
import {lateDrawings} from '@src/assets/icons/lateDrawings';
import {IntlStore} from '@src/languages/IntlStore';
import {lazyRetry} from '@src/libs/lazyRetry';
import {loadPersonalFormats} from './ClientLocaleProvider';

async function loadAuthScreens() {
    const [{AuthScreens}, {startForUser}] = await Promise.all([
        import('./AuthScreens'),
        import('@src/setup/startForUser'),
        IntlStore.loadAll(),
        loadPersonalFormats(),
        lateDrawings.load(),
    ]);
    startForUser();
    return {default: AuthScreens};
}

const AuthScreens = lazy(() => lazyRetry(loadAuthScreens));
const PublicScreens = lazy(() => lazyRetry(async () => ({default: (await import('./PublicScreens')).PublicScreens})));

/** The client as it is for somebody signed in, or for a visitor. */
export function AppNavigator({authenticated}: {authenticated: boolean}) {
    return <Suspense fallback={null}>{authenticated ? <AuthScreens /> : <PublicScreens />}</Suspense>;
}

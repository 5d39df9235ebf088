import {useRoute} from '@react-navigation/core';
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {IntlStore} from '@src/languages/IntlStore';
import {putAccountError, signInWithShortLivedToken, signInWithSupportToken} from '@src/libs/actions/people/Session';
import Log from '@src/libs/diagnostics/Log';
import {findNavigationStateFromPath} from '@src/libs/Navigation/helpers/getNavigationStateFromPath';
import Navigation from '@src/libs/Navigation/Navigation';
import {getLastShortAuthToken} from '@src/libs/server/Network/NetworkStore';
import {getHandOverToken} from '@src/libs/platform/desktop/getHandOverToken';
import {readParams} from './readParams';
import {SessionExpiredPage} from './SessionExpiredPage';

async function goBackAndOpen(route: string) {
    await Navigation.isNavigationReady();
    Navigation.goBack();
    Navigation.navigate(route);
}

/** What a link says is shown only where it is one of the client's own texts, or the key of one: anybody can write a link. */
function readError(error: string): string {
    const texts = [...(IntlStore.getCurrentTable() ?? [])].flatMap(([key, text]) => (typeof text === 'string' ? [key, text] : []));
    return texts.includes(error) ? error : 'common.genericErrorMessage';
}

/** Takes over a session that is open in another client, by the token in the link. */
export default function LogInWithShortLivedAuthTokenPage() {
    const route = useRoute();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const isLoading = !!account?.isLoading;

    useEffect(() => {
        const {shortLivedAuthToken = '', shortLivedToken = '', authTokenType, exitTo, error} = readParams(route.params);
        const token = shortLivedAuthToken || shortLivedToken || getHandOverToken();
        if (token && token === getLastShortAuthToken()) {
            return;
        }
        if (!isLoading && authTokenType === CONST.AUTH_TOKEN_TYPES.SUPPORT) {
            signInWithSupportToken(token);
            void goBackAndOpen(ROUTES.HOME);
            return;
        }
        if (!isLoading && token) {
            Log.info('LogInWithShortLivedAuthTokenPage - Successfully received shortLivedAuthToken. Signing in...');
            signInWithShortLivedToken(token);
            return;
        }
        if (error) {
            putAccountError(readError(error));
        }
        // Anybody can write a link: only the client's own pages open from one
        if (exitTo && findNavigationStateFromPath(exitTo)) {
            void goBackAndOpen(exitTo);
        }
        // The end of a sign-in that was running when the link came does not start another one
    }, [route]);

    return isLoading ? <FullScreenLoadingIndicator /> : <SessionExpiredPage />;
}

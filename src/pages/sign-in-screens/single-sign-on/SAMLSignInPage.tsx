/*
 * Posts the stored login to the service, receives the address of the company's sign-in page and
 * sends the browser there, with a loading notice on screen throughout. Failures go through one
 * helper, which waits for navigation before it reports them.
 */
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONFIG from '@src/constants/CONFIG';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {handleSAMLLoginError} from '@src/libs/actions/people/Session';
import {postSAMLLogin} from '@src/libs/people/LoginUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getWebAddress} from './getWebAddress';
import {SAMLLoadingIndicator} from './SAMLLoadingIndicator';

async function fail(message: string, shouldClearSignInData = false) {
    // The effect can run as soon as the page mounts, possibly before the navigator is ready, so
    // the error handler has to wait.
    await Navigation.isNavigationReady();
    handleSAMLLoginError(message, shouldClearSignInData);
}

/** Sends somebody on to the sign-in page of the company. */
export default function SAMLSignInPage() {
    const {translate, preferredLocale} = useLocalize();
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    const login = credentials?.login;

    useEffect(() => {
        if (!login) {
            void fail('common.error.email', true);
            return undefined;
        }
        // The cleanup sets this when the login or locale changes or the page unmounts. The request
        // itself goes on, but its late answer neither redirects the browser nor reports an error.
        let isGone = false;
        const form = new FormData();
        form.append('email', login);
        form.append('referer', CONFIG.TALLIVO.TALLIVO_CASH_REFERER);
        postSAMLLogin(form)
            .then(({url}) => {
                const address = getWebAddress(url);
                if (isGone) {
                    return;
                }
                if (address) {
                    // Replacing leaves this page out of the history, so going back from the
                    // company's page does not land here and post the login again.
                    window.location.replace(address);
                } else {
                    void fail('common.error.login');
                }
            })
            .catch((error: unknown) => {
                if (!isGone) {
                    void fail((error instanceof Error && error.message) || translate('common.error.login'));
                }
            });
        return () => {
            isGone = true;
        };
    }, [login, preferredLocale]);

    return <SAMLLoadingIndicator />;
}

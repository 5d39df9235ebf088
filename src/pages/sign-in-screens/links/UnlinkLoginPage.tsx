import {useRoute} from '@react-navigation/core';
import {useEffect, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {clearAccountMessages, unlinkLogin} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import {readParams} from './readParams';

/** Takes a login out of its account, as the link from the mail asks. The sign-in page says how it went. */
export default function UnlinkLoginPage() {
    const {accountID, validateCode = ''} = readParams(useRoute().params);
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const isLoading = !!account?.isLoading;
    const wasLoading = useRef(isLoading);

    useEffect(() => {
        // The notice that the link was sent has served its purpose
        clearAccountMessages();
        unlinkLogin(Number(accountID) || CONST.DEFAULT_NUMBER_ID, validateCode);
    }, []);

    useEffect(() => {
        if (wasLoading.current && !isLoading) {
            Navigation.goBack(ROUTES.HOME, {compareParams: false});
        }
        wasLoading.current = isLoading;
    }, [isLoading]);

    return <FullScreenLoadingIndicator shouldUseGoBackButton />;
}

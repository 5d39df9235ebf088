import {useEffect, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useTheme} from '@src/hooks/theme/useTheme';
import {openApp} from '@src/libs/actions/platform/App';
import {openReport} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {SignInPage} from './SignInPage';
import type {SignInPageHandle} from './SignInPage';

async function leaveSignedIn() {
    // Only the visitor has opened the room so far, and the account can not write there before it has
    openReport(Navigation.getTopmostReportId());
    await Navigation.isNavigationReady();
    Navigation.dismissModal();
    // The account can be loaded only after the writes that opened it
    await waitForIdle();
    await openApp(true);
}

/** The sign-in page over the room that a visitor looks at. It closes by itself once the visitor has an account. */
export default function SignInModal() {
    const theme = useTheme();
    const page = useRef<SignInPageHandle>(null);
    const [session] = useLodex(LODEXKEYS.SESSION);
    const authTokenType = session?.authTokenType;

    useEffect(() => {
        if (authTokenType !== CONST.AUTH_TOKEN_TYPES.ANONYMOUS) {
            void leaveSignedIn();
        }
    }, [authTokenType]);

    return (
        <ScreenWrapper
            includeSafeAreaPaddingBottom={false}
            shouldShowOfflineIndicator={false}
            style={theme.PAGE_THEMES[SCREENS.RIGHT_MODAL.SIGN_IN]}
        >
            <HeaderWithBackButton onBackButtonPress={() => (page.current ? page.current.navigateBack() : Navigation.goBack())} />
            <SignInPage ref={page} />
        </ScreenWrapper>
    );
}

/*
 * Puts the sign-in page into a screen wrapper with the theme's sign-in background, and passes the
 * ref straight through, so that whoever holds it can call navigateBack on the inner page.
 */
import type {Ref} from 'react';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useTheme} from '@src/hooks/theme/useTheme';
import {SignInPage} from './SignInPage';
import type {SignInPageHandle} from './SignInPage';

/** The sign-in page as a screen of its own. */
export default function SignInPageWrapper({ref}: {ref?: Ref<SignInPageHandle>}) {
    const theme = useTheme();
    return (
        <ScreenWrapper
            shouldEnableMaxHeight
            shouldShowOfflineIndicator={false}
            includeSafeAreaPaddingBottom={false}
            style={{backgroundColor: theme.signInPage}}
        >
            <SignInPage ref={ref} />
        </ScreenWrapper>
    );
}

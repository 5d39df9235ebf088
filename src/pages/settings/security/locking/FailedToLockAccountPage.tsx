/*
 * Tells the user that locking has failed and offers a chat as the way on. It is a plain view: it
 * reads no account state and does not try the lock again, so it looks the same whatever the reason
 * for the failure was. The lock page navigates here when its request ends without success.
 */
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';

/** The service did not lock the account: a person has to help. */
export default function FailedToLockAccountPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The illustration is looked up by the same name that is requested here, so the two have to be
    // changed together.
    const illustrations = useMemoizedLazyIllustrations(['LockOpen']);
    // The button only navigates to the chat and sends no request.
    return (
        <ScreenWrapper testID="FailedToLockAccountPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('lockAccountPage.lockAccount')} />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.mnh100}>
                <ConfirmationPage
                    illustration={illustrations.LockOpen}
                    heading={translate('failedToLockAccountPage.failedToLockAccount')}
                    description={translate('failedToLockAccountPage.failedToLockAccountDescription')}
                    buttonText={translate('failedToLockAccountPage.chatWithValetor')}
                    onButtonPress={() => Navigation.navigate(ROUTES.VALETOR)}
                />
            </ScrollView>
        </ScreenWrapper>
    );
}

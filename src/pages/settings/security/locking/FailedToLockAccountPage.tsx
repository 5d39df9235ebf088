import {ConfirmationPage} from '@src/components/ConfirmationPage';
import {HeaderWithBackButton} from '@src/components/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/ScreenWrapper';
import {ScrollView} from '@src/components/ScrollView';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';

/** The service did not lock the account: a person has to help. */
export default function FailedToLockAccountPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(['LockOpen']);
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

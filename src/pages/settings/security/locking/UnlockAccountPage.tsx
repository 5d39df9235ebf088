import {use, useState} from 'react';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {LockedAccountContext} from '@src/components/people/LockedAccountModalProvider';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {requestAccountUnlock} from '@src/libs/actions/people/UserAccountActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {withAccountGuard} from '@src/components/people/AccountGuard';

/** Only the support team opens a locked account again. */
function UnlockAccountPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(['LockClosedOrange']);
    const {isAccountLocked} = use(LockedAccountContext);
    const [hasAsked, setHasAsked] = useState(false);
    return (
        <ScreenWrapper testID="UnlockAccountPage" includeSafeAreaPaddingBottom>
            <FullPageNotFoundView shouldShow={!isAccountLocked && !hasAsked}>
                <HeaderWithBackButton title={translate('unlockAccountPage.accountLocked')} onBackButtonPress={Navigation.dismissModal} />
                <ScrollView style={styles.flex1} contentContainerStyle={styles.mnh100}>
                    <ConfirmationPage
                        illustration={illustrations.LockClosedOrange}
                        heading={translate('unlockAccountPage.yourAccountIsLocked')}
                        description={translate('unlockAccountPage.chatToValetorToUnlock')}
                        buttonText={translate('unlockAccountPage.chatWithValetor')}
                        onButtonPress={() => {
                            setHasAsked(true);
                            requestAccountUnlock();
                            Navigation.navigate(ROUTES.VALETOR);
                        }}
                    />
                </ScrollView>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withAccountGuard(UnlockAccountPage, {isOpenWhenLocked: true});

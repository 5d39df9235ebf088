/*
 * Confirms that the second factor is off and offers a way back to the security settings. It reads
 * no account data itself.
 */
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {quitAndNavigateBack} from '@src/libs/actions/people/Session/twoFactorAuth';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

/**
 * DisablePage opens the route for the disabled state once the loaded account no longer requires a
 * second factor. That page is replaced on the way, and the button here names the security settings
 * as its destination.
 */
export default function DisabledPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // An illustration has to be named in this list to be read from the result below.
    const illustrations = useMemoizedLazyIllustrations(['LockOpen']);
    return (
        <TwoFactorAuthWrapper stepName={CONST.TWO_FACTOR_AUTH_STEPS.DISABLED} title={translate('twoFactorAuth.disableTwoFactorAuth')}>
            <ConfirmationPage
                illustration={illustrations.LockOpen}
                heading={translate('twoFactorAuth.disabled')}
                description={translate('twoFactorAuth.noAuthenticatorApp')}
                buttonText={translate('common.buttonConfirm')}
                onButtonPress={() => quitAndNavigateBack(ROUTES.SETTINGS_SECURITY)}
                containerStyle={styles.flex1}
            />
        </TwoFactorAuthWrapper>
    );
}

/*
 * Tells the user that the second factor is on and offers a menu item to turn it off. Pressing it
 * first checks whether a connection requires the factor for this user. If so, a modal opens and
 * the user stays here; if not, the page for turning it off opens. Nothing on this page changes the
 * account.
 */
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {MenuItem} from '@src/components/lists/MenuItem';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {emailSelector} from '@src/libs/store/selectors/account';
import {isTwoFactorAuthRequiredByConnection} from '@src/libs/workspaces/PolicyUtils';
import {variables} from '@src/styles';
import {RequiredByConnectionModal} from './RequiredByConnectionModal';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

/** Says that the second factor is on, and offers to turn it off. */
export function EnabledPage() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(['LockClosedOrange']);
    // The selector narrows the session to the email, the one part needed here. Until there is one,
    // the check below gets an empty string.
    const [email = ''] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    // Local state, since the refusal is decided on this page. DisablePage shows the same modal
    // too, but derives its visibility from an error in the account record.
    const [isRefused, setIsRefused] = useState(false);

    const disable = () => {
        // Checked at the press and not while rendering, so the answer reflects the data at that
        // moment. It spares the user from entering a code for a request that would be refused.
        if (isTwoFactorAuthRequiredByConnection(email)) {
            setIsRefused(true);
        } else {
            // Only opens the next page. The factor stays on until a code has been submitted there
            // and the account record has changed.
            Navigation.navigate(ROUTES.SETTINGS_2FA_DISABLE);
        }
    };
    return (
        <TwoFactorAuthWrapper stepName={CONST.TWO_FACTOR_AUTH_STEPS.ENABLED} title={translate('twoFactorAuth.headerTitle')}>
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <View style={[styles.ph5, styles.pv5, styles.gap2, styles.alignItemsCenter]}>
                    <ImageSVG
                        src={illustrations.LockClosedOrange}
                        width={variables.modalTopIconWidth}
                        height={variables.modalTopIconHeight}
                    />
                    <Text role="heading" aria-level={2} style={[styles.notFoundTextHeader, styles.textAlignCenter]}>
                        {translate('twoFactorAuth.twoFactorAuthEnabled')}
                    </Text>
                    <Text style={[styles.textSupporting, styles.textAlignCenter]}>{translate('twoFactorAuth.whatIsTwoFactorAuth')}</Text>
                </View>
                <MenuItem
                    title={translate('twoFactorAuth.disableTwoFactorAuth')}
                    icon={icons['x-circle']}
                    iconFill={theme.danger}
                    shouldShowRightIcon
                    onPress={disable}
                />
            </ScrollView>
            <RequiredByConnectionModal isVisible={isRefused} onClose={() => setIsRefused(false)} />
        </TwoFactorAuthWrapper>
    );
}

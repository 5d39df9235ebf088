/*
 * Explains that the login typed in is a secondary one of another account, and requests a link to
 * unlink it. The two logins come from different shared entries: the primary one from the account,
 * the typed one from the credentials. The result of the request comes back through the account as
 * a message or as errors, which are shown above the buttons.
 */
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {DotMessageList} from '@src/components/feedback/DotMessageList';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {discardSignInData, requestUnlinkValidationLink} from '@src/libs/actions/people/Session';
import {StepHeader} from '../layout/StepHeader';

/** Offers to take a login out of the account that it belongs to. */
export function UnlinkLoginForm() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Blocks the unlink button but not the back button, which just discards the sign-in data.
    const {isOffline} = useNetwork();
    // A message here is shown as success and also disables the unlink button, so the link is not
    // requested again while the message stands. The loadingForm check limits the spinner to the
    // unlink request.
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    // Both logins fall back to an empty string, so the texts below can be built before the entries
    // are there.
    const primaryLogin = Str.removeSMSDomain(account?.primaryLogin ?? '');
    const secondaryLogin = Str.removeSMSDomain(credentials?.login ?? '');
    return (
        <View>
            <StepHeader
                title={translate('signInPage.secondaryLoginTitle')}
                description={translate('unlinkLoginForm.toValidateLogin', {primaryLogin, secondaryLogin})}
            />
            <Text style={styles.breakWord}>{translate('unlinkLoginForm.noLongerHaveAccess', {primaryLogin})}</Text>
            {!!account?.message && <DotMessageList type="success" messages={{0: account.message}} style={styles.mt4} />}
            {!!account?.errors && <DotMessageList type="error" messages={account.errors} style={styles.mt4} />}
            {isOffline && <Text style={[styles.textLabelSupporting, styles.mt4]}>{translate('common.youAppearToBeOffline')}</Text>}
            <View style={[styles.flexRow, styles.gap3, styles.mt6]}>
                <Button large text={translate('common.back')} style={styles.flex1} onPress={discardSignInData} />
                <Button
                    large
                    success
                    text={translate('unlinkLoginForm.unlink')}
                    isLoading={!!account?.isLoading && account.loadingForm === CONST.FORMS.UNLINK_LOGIN_FORM}
                    isDisabled={isOffline || !!account?.message}
                    style={styles.flex1}
                    onPress={requestUnlinkValidationLink}
                />
            </View>
        </View>
    );
}

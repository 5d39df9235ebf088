/*
 * Shows the secret as a QR code and as text, then has the user prove with a code that the app
 * knows it. The form sends the code, but neither it nor the footer button moves on. The service's
 * answer reaches the account record, and once requiresTwoFactorAuth is true there, the effect goes
 * to the success page. The route's backTo and forwardTo are passed along in both directions, so
 * the end of the set-up still knows where to lead.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {MenuItem} from '@src/components/lists/MenuItem';
import {QRCode} from '@src/components/media/QRCode';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {themes} from '@src/styles';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {getStepRoute, SETUP_STEPS} from './steps';
import {TwoFactorAuthForm} from './TwoFactorAuthForm';
import type {TwoFactorAuthFormHandle} from './TwoFactorAuthForm';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

const ISSUER = 'Tallivo';
const CODE_SIZE = 176;

/** The address by which authenticator apps take over a secret. */
function getAuthenticatorAddress(login: string, secret: string): string {
    // The issuer stands both before the login and as a parameter of its own. The label is encoded
    // as a whole, so its colon becomes %3A and a login such as ann+1 ends as ann%2B1; left as they
    // are, characters like ? or # would cut the address short. URLSearchParams encodes the rest
    // when the template turns it into text.
    return `otpauth://totp/${encodeURIComponent(`${ISSUER}:${login}`)}?${new URLSearchParams({secret, issuer: ISSUER})}`;
}

/** The second step of the set-up: the authenticator app learns the secret and proves it with a code. */
function VerifyPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, wordSpace, fullStop} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    // The button sits in the footer, outside the form, so it can only submit through this handle.
    const form = useRef<TwoFactorAuthFormHandle>(null);
    // The defaults cover the time before the account has loaded. As long as there is no secret the
    // QR code is left out, so nobody scans an address without one.
    const {primaryLogin = '', requiresTwoFactorAuth = false, twoFactorAuthSecretKey: secret = ''} = account ?? {};

    // An effect event reads the route params of the latest render, which keeps them out of the
    // dependencies below. It may be called from effects only, so it can't serve as a press
    // handler.
    const finish = useEffectEvent(() => Navigation.navigate(getStepRoute(ROUTES.SETTINGS_2FA_SUCCESS, route.params), {forceReplace: true}));
    // Also runs on mount, so an account that already has the second factor goes straight on to the
    // success page. Further changes to the account leave it alone unless this flag changes.
    useEffect(() => {
        if (requiresTwoFactorAuth) {
            finish();
        }
    }, [requiresTwoFactorAuth]);

    // For reading, the secret is split into groups of four: ABCDEFGHIJ becomes ABCD EFGH IJ. The
    // lookahead wants one more character after each group, so ABCDEFGH gives ABCD EFGH with no
    // space at the end. What is copied is the secret without spaces. The button shows the
    // account's loading state, the same one that makes the form ignore a second submit.
    return (
        <TwoFactorAuthWrapper
            stepName={CONST.TWO_FACTOR_AUTH_STEPS.VERIFY}
            title={translate('twoFactorAuth.headerTitle')}
            stepCounter={{step: 2, total: SETUP_STEPS, text: translate('twoFactorAuth.stepVerify')}}
            onBackButtonPress={() => Navigation.goBack(getStepRoute(ROUTES.SETTINGS_2FA_ROOT, route.params))}
        >
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                <Text style={styles.ph5}>
                    {translate('twoFactorAuth.scanCode')}
                    {wordSpace}
                    {translate('twoFactorAuth.authenticatorApp')}
                    {fullStop}
                </Text>
                {!!secret && (
                    // Many apps read dark squares on a light ground only, so the code looks the same in every theme
                    <View
                        style={[
                            styles.alignSelfCenter,
                            styles.mv5,
                            styles.p4,
                            styles.borderRadiusComponentLarge,
                            {backgroundColor: themes.light.cardBG},
                        ]}
                    >
                        <QRCode
                            url={getAuthenticatorAddress(primaryLogin, secret)}
                            size={CODE_SIZE}
                            color={themes.light.text}
                            backgroundColor={themes.light.cardBG}
                            accessibilityLabel={translate('twoFactorAuth.scanCode')}
                        />
                    </View>
                )}
                <Text style={styles.ph5}>{translate('twoFactorAuth.addKey')}</Text>
                <MenuItem
                    title={secret.replaceAll(/(.{4})(?=.)/g, '$1 ')}
                    numberOfLinesTitle={0}
                    titleStyle={[styles.codeText, styles.userSelectText]}
                    interactive={false}
                    copyable
                    copyValue={secret}
                />
                <View style={[styles.ph5, styles.mt3]}>
                    <Text style={styles.mb4}>{translate('twoFactorAuth.enterCode')}</Text>
                    <TwoFactorAuthForm ref={form} validateInsteadOfDisable />
                </View>
            </ScrollView>
            <FixedFooter>
                <Button
                    large
                    success
                    text={translate('twoFactorAuth.stepVerify')}
                    isLoading={account?.isLoading}
                    onPress={() => form.current?.validateAndSubmitForm()}
                />
            </FixedFooter>
        </TwoFactorAuthWrapper>
    );
}

export default withAccountGuard(VerifyPage);

/*
 * Continues in the browser a sign-in that began in the desktop client. While the account is
 * loading, a spinner takes the place of the whole layout; otherwise the page offers one provider
 * button, a message about returning to the desktop and a link home. The Apple and Google pages
 * share this component and differ only in the provider they pass, which reaches the button, the
 * message and the address that the button opens.
 */
import {TRIAL_PAGES} from '@src/constants/commands';
import {useLodex} from '@src/hooks/useLodex';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getTrialPageURL} from '@src/libs/actions/platform/Link';
import Navigation from '@src/libs/Navigation/Navigation';
import {SignInPageLayout} from '../layout/SignInPageLayout';
import {StepHeader} from '../layout/StepHeader';
import {IconButton} from './IconButton';
import type {SignInProvider} from './IconButton';

/** Where the browser goes on with a sign-in that the desktop client has handed over. */
export function ThirdPartySignInPage({signInProvider}: {signInProvider: SignInProvider}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The closing sentence is put together from a message, a space and a link that ends in a full
    // stop. The last two marks come from the locale, since languages differ in how they part words
    // and end sentences.
    const {translate, wordSpace, fullStop} = useLocalize();
    // Once loading starts, the button is gone from the page, so it cannot be pressed a second time
    // meanwhile.
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    // Both providers go through the same address and are told apart by its provider parameter.
    // Unlike a replace, assign keeps this page in the history, so the browser's back button
    // returns to it.
    const goToProvider = () => window.location.assign(getTrialPageURL(TRIAL_PAGES.IDENTITY_PROVIDER, {provider: signInProvider}));
    return (
        <ScreenWrapper shouldShowOfflineIndicator={false} style={{backgroundColor: theme.signInPage}}>
            {account?.isLoading ? (
                <View aria-busy style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                    <ActivityIndicator size={CONST.ACTIVITY_INDICATOR_SIZE.LARGE} />
                </View>
            ) : (
                <SignInPageLayout>
                    <View>
                        <StepHeader title={translate('welcomeText.getStarted')} />
                        <View style={[styles.flexRow, styles.mb4]}>
                            <IconButton provider={signInProvider} onPress={goToProvider} />
                        </View>
                        <Text>{translate('thirdPartySignIn.redirectToDesktopMessage')}</Text>
                        <Text style={[styles.textSupporting, styles.mt4]}>
                            {translate('thirdPartySignIn.goBackMessage', {provider: signInProvider})}
                            {wordSpace}
                            <TextLink onPress={() => Navigation.resetToHome()}>{`${translate('common.goBack')}${fullStop}`}</TextLink>
                        </Text>
                    </View>
                </SignInPageLayout>
            )}
        </ScreenWrapper>
    );
}

/*
 * Shows a waiting screen and, once it is mounted, calls for the desktop app through
 * beginDeepLinkRedirect. The same call hangs on the "try again" link, for a prompt that did not
 * show up. Whoever would rather stay in the browser goes on to the home page by the second link.
 * The address of the account is read from the session for the text alone: the redirect gets no
 * argument from here.
 */
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {icons} from '@src/assets/icons';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {beginDeepLinkRedirect} from '@src/libs/actions/platform/DeepLink';
import Navigation from '@src/libs/Navigation/Navigation';
import {emailSelector} from '@src/libs/store/selectors/account';

/** Stays in the browser while the desktop app takes over who has signed in here. */
export default function DesktopSignInRedirectPage() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, wordSpace, fullStop} = useLocalize();
    const {Telescope} = useMemoizedLazyIllustrations(['Telescope']);
    // Until the session has been read there is no address; the empty default keeps undefined away
    // from formatPhoneNumber, and a later render fills the line in.
    const [email = ''] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    // The promise is let go with void: nothing on this page waits for the redirect or changes with
    // its outcome.
    const openApp = () => void beginDeepLinkRedirect();
    // The empty list ties the launch to mounting. Were it run after every render, the arrival of
    // the address would call for the app a second time.
    useEffect(openApp, []);

    return (
        <View style={styles.deeplinkWrapperContainer}>
            <View role="main" style={[styles.deeplinkWrapperMessage, styles.alignItemsCenter]}>
                <ImageSVG src={Telescope} width={120} height={120} />
                <Text role="heading" aria-level={1} style={[styles.textHeadline, styles.mt4, styles.mb2]}>
                    {translate('deeplinkWrapper.launching')}
                </Text>
                <Text style={[styles.textSupporting, styles.textAlignCenter]}>
                    {translate('deeplinkWrapper.loggedInAs', {email: formatPhoneNumber(email)})}
                </Text>
                <Text style={[styles.textSupporting, styles.textAlignCenter, styles.mt4]}>
                    {translate('deeplinkWrapper.doNotSeePrompt')}
                    {wordSpace}
                    <TextLink onPress={openApp}>{translate('deeplinkWrapper.tryAgain')}</TextLink>
                    {translate('deeplinkWrapper.or')}
                    {wordSpace}
                    <TextLink onPress={() => Navigation.navigate(ROUTES.HOME)}>{translate('deeplinkWrapper.continueInWeb')}</TextLink>
                    {fullStop}
                </Text>
            </View>
            <View style={styles.deeplinkWrapperFooter}>
                <ImageSVG src={icons['tallivo-logo-new']} width={154} height={34} fill={theme.success} />
            </View>
        </View>
    );
}

/*
 * Gathers the stored preferences and shows them in two sections. The first has rows that show the
 * current value and lead to a page of their own, where it is changed; the second has switches that
 * act on the spot. Values are read through useLodex with fallbacks, so each row has something to
 * show before anything is stored. The payment currency stands apart from the other rows, since it
 * belongs to a workspace and can carry an error.
 */
import {useLodex} from '@src/hooks/useLodex';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Section} from '@src/components/screen/Section';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {LOCALE_NAMES} from '@src/languages/locales';
import {togglePlatformMute, updateNewsletterSubscription} from '@src/libs/actions/people/UserAccountActions';
import {getPlatform} from '@src/libs/platform/device/getPlatform';
import Navigation from '@src/libs/Navigation/Navigation';
import {dismissError} from '@src/libs/server/API';
import {THEMES} from './themes';
import {usePaymentCurrency} from './usePaymentCurrency';

/** How the client looks, sounds and speaks. */
export default function PreferencesPage() {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const [preferredTheme] = useLodex(LODEXKEYS.PREFERRED_THEME);
    // The fallback matters beyond display: the mode becomes part of a translation key below, and
    // an undefined one would ask for a text that doesn't exist.
    const [priorityMode = CONST.PRIORITY_MODE.DEFAULT] = useLodex(LODEXKEYS.NVP_PRIORITY_MODE);
    // Mutes are kept by platform, so the switch reads only the entry of the current one. With the
    // empty object as fallback, a missing entry counts as not muted. The toggle is given the whole
    // map along with the platform.
    const [mutedPlatforms = {}] = useLodex(LODEXKEYS.NVP_MUTED_PLATFORMS);
    // The selector narrows the account to this one flag. A missing account or flag gives
    // undefined, which the fallback turns into an unset switch.
    const [isSubscribed = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.isSubscribedToNewsletter});
    const {policyID, currency, errors} = usePaymentCurrency();
    const platform = getPlatform();
    // Looking the value up in THEMES lets through only a theme that can be chosen. Anything else,
    // including no stored theme, is shown as SYSTEM, so the translation key below is built from a
    // known name.
    const theme = THEMES.find((value) => value === preferredTheme) ?? CONST.THEME.SYSTEM;

    // The route of a row is also its React key, so no two rows may share one. It is taken out
    // before the rest is spread, as the menu item gets a press handler instead.
    const rows = [
        {
            description: translate('priorityModePage.priorityMode'),
            title: translate(`priorityModePage.priorityModes.${priorityMode}.label`),
            route: ROUTES.SETTINGS_PRIORITY_MODE,
        },
        {
            description: translate('languagePage.language'),
            title: preferredLocale && LOCALE_NAMES[preferredLocale],
            route: ROUTES.SETTINGS_LANGUAGE,
        },
        {description: translate('themePage.theme'), title: translate(`themePage.themes.${theme}.label`), route: ROUTES.SETTINGS_THEME},
    ];
    // The currency row appears only once there is a policyID, which closing its error also needs:
    // that clears just the outputCurrency error of this one workspace and leaves its other errors
    // alone.
    return (
        <ScreenWrapper testID="PreferencesPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('common.preferences')}
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={Navigation.popToSidebar}
            />
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <Section title={translate('preferencesPage.appSection.title')}>
                    {rows.map(({route, ...row}) => (
                        <MenuItemWithTopDescription key={route} {...row} shouldShowRightIcon onPress={() => Navigation.navigate(route)} />
                    ))}
                    {!!policyID && (
                        <OfflineWithFeedback
                            errors={errors}
                            errorRowStyles={[styles.ph5, styles.pb2]}
                            onClose={() => dismissError(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {fields: ['outputCurrency']})}
                        >
                            <MenuItemWithTopDescription
                                description={translate('billingCurrency.paymentCurrency')}
                                title={currency}
                                shouldShowRightIcon
                                onPress={() => Navigation.navigate(ROUTES.SETTINGS_PAYMENT_CURRENCY)}
                            />
                        </OfflineWithFeedback>
                    )}
                </Section>
                <Section hasLine title={translate('common.notifications')}>
                    <SwitchRow
                        label={translate('preferencesPage.receiveRelevantFeatureUpdatesAndTallivoNews')}
                        isOn={isSubscribed}
                        onToggle={updateNewsletterSubscription}
                    />
                    <SwitchRow
                        label={translate('preferencesPage.muteAllSounds')}
                        isOn={!!mutedPlatforms[platform]}
                        onToggle={() => togglePlatformMute(platform, mutedPlatforms)}
                    />
                </Section>
            </ScrollView>
        </ScreenWrapper>
    );
}

/*
 * Renders the account tab's sidebar: the account switcher on top, then a scrolling list of
 * sections whose rows open screens, web pages or the sign-out. Stored data decides the badges, the
 * error marks and some of the rows, and since the sections are rebuilt on each render they follow
 * that data. On mount the page asks for its data and puts the list back at the scroll offset saved
 * for its route. Signing out may pass through the modal at the end, which shares its state with
 * the last row through useSignOut.
 */
import {useRoute} from '@react-navigation/core';
import {useEffect, useEffectEvent, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {SignOutModal} from '@src/components/people/SignOutModal';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import type {ScrollViewHandle} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useScrollOffsets} from '@src/hooks/layout/ScrollOffsetContext';
import {useWalletError} from '@src/hooks/payments/useWalletError';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useSignOut} from '@src/hooks/people/useSignOut';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useScreenBesideSidebar} from '@src/hooks/navigation/useScreenBesideSidebar';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {hasStashedSession, isSupportAuthToken} from '@src/libs/actions/people/Session';
import {openInitialSettingsPage} from '@src/libs/actions/people/UserAccountActions';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getProfilePageBrickRoadIndicator} from '@src/libs/people/UserUtils';
import {AccountSwitcher} from './AccountSwitcher/AccountSwitcher';
import {openExitSurvey} from './exit-survey/openExitSurvey';
import {openWebPage} from './openWebPage';
import {SettingsMenu} from './SettingsMenu';
import type {SettingsMenuItem, SettingsMenuSection} from './types';

/**
 * The outer call happens while the rows are being built and the inner one when a row is chosen.
 * Calling navigate directly in a row would move away during rendering.
 */
const openScreen = (route: string) => () => Navigation.navigate(route);

/**
 * Nothing in this row depends on the component, so one object serves all renders. It is placed
 * first in the general section for users with hasOlderProduct.
 */
const OLDER_PRODUCT: SettingsMenuItem = {
    translationKey: 'exitSurvey.goToTallivoClassic',
    icon: icons['arrows-left-right'],
    action: openExitSurvey,
};

/** The sidebar of the account tab. */
export default function InitialSettingsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const currentUserPersonalDetails = useCurrentUserPersonalDetails();
    // Undefined while there is no wallet. The badge tests for a truthy balance, so 0 shows no
    // badge either, and 2500 is shown as formatted by convertToDisplayString.
    const [balance] = useLodex(LODEXKEYS.USER_WALLET, {selector: (wallet) => wallet?.currentBalance});
    const hasWalletError = !!useWalletError();
    // This record and the next two are read for the error mark on the profile row alone.
    const [loginList] = useLodex(LODEXKEYS.LOGIN_LIST);
    const [privateDetails] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const [vacationDelegate] = useLodex(LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE);
    // A missing record counts as false, so the row for the older product stays out until the
    // record says otherwise.
    const [hasOlderProduct] = useLodex(LODEXKEYS.NVP_TRY_NEW_DECK, {selector: (record) => !!record?.nudgeMigration});
    // The menu uses this to mark the row of the open screen. On a small screen it is withheld, so
    // no row is marked there.
    const currentScreen = useScreenBesideSidebar(NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR);
    // The last row calls signOut without an argument, and the modal calls it with true once the
    // user agrees. Between the two, isAsking keeps the modal on screen.
    const {isAsking, cancel, signOut} = useSignOut();
    // The stash is looked up just for a support token, as && stops at the first false. The result
    // changes the label of the last row, while its action is signOut either way.
    const canRestoreSession = isSupportAuthToken() && consult(hasStashedSession);

    // This same route goes to both saveScrollOffset and getScrollOffset, so the two must keep
    // using one route for the offset to be found again.
    const route = useRoute();
    const {getScrollOffset, saveScrollOffset} = useScrollOffsets();
    const list = useRef<ScrollViewHandle>(null);
    // As an effect event it sees the latest route and getScrollOffset without being a dependency,
    // which lets the effect below keep its empty list. An offset saved at 240 puts the list back
    // at 240 in one jump, and with none saved it starts at 0.
    const restoreScrollOffset = useEffectEvent(() => list.current?.scrollTo({y: getScrollOffset(route) ?? 0, animated: false}));
    // The ref is filled once the list is in the document, so the offset can be restored in an
    // effect but not during rendering. The empty list ties both calls to mounting: with
    // dependencies, a later change could request the data again and pull the list from under the
    // user.
    useEffect(() => {
        openInitialSettingsPage();
        restoreScrollOffset();
    }, []);

    // Sections and rows appear in the order given here. The translation key of a section is also
    // its React key, so no two sections may share one. A row's screenName is what can be matched
    // with the current screen, so rows that leave the app or sign out are written without one.
    const sections: readonly SettingsMenuSection[] = [
        {
            sectionTranslationKey: 'initialSettingsPage.account',
            items: [
                {
                    translationKey: 'common.profile',
                    icon: icons.profile,
                    screenName: SCREENS.SETTINGS.PROFILE.ROOT,
                    action: openScreen(ROUTES.SETTINGS_PROFILE),
                    brickRoadIndicator: getProfilePageBrickRoadIndicator(
                        loginList,
                        privateDetails,
                        vacationDelegate,
                        currentUserPersonalDetails.email,
                    ),
                },
                {
                    translationKey: 'common.wallet',
                    icon: icons.wallet,
                    screenName: SCREENS.SETTINGS.WALLET.ROOT,
                    action: openScreen(ROUTES.SETTINGS_WALLET),
                    badgeText: balance ? consult(() => convertToDisplayString(balance)) : undefined,
                    badgeSuccess: true,
                    brickRoadIndicator: hasWalletError ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined,
                },
                {
                    translationKey: 'common.preferences',
                    icon: icons.preferences,
                    screenName: SCREENS.SETTINGS.PREFERENCES.ROOT,
                    action: openScreen(ROUTES.SETTINGS_PREFERENCES),
                },
                {
                    translationKey: 'initialSettingsPage.security',
                    icon: icons.lock,
                    screenName: SCREENS.SETTINGS.SECURITY,
                    action: openScreen(ROUTES.SETTINGS_SECURITY),
                },
            ],
        },
        {
            sectionTranslationKey: 'initialSettingsPage.general',
            items: [
                ...(hasOlderProduct ? [OLDER_PRODUCT] : []),
                {translationKey: 'initialSettingsPage.help', icon: icons['question-mark'], ...openWebPage(CONST.NEWHELP_URL)},
                {translationKey: 'initialSettingsPage.whatIsNew', icon: icons.news, ...openWebPage(CONST.WHATS_NEW_URL)},
                {
                    translationKey: 'initialSettingsPage.about',
                    icon: icons.info,
                    screenName: SCREENS.SETTINGS.ABOUT,
                    action: openScreen(ROUTES.SETTINGS_ABOUT),
                },
                {
                    translationKey: 'initialSettingsPage.aboutPage.troubleshoot',
                    icon: icons['light-bulb'],
                    screenName: SCREENS.SETTINGS.TROUBLESHOOT,
                    action: openScreen(ROUTES.SETTINGS_TROUBLESHOOT),
                },
                {
                    translationKey: 'sidebarScreen.worldmend',
                    icon: icons.heart,
                    screenName: SCREENS.SETTINGS.WORLDMEND,
                    action: openScreen(ROUTES.SETTINGS_WORLDMEND),
                },
                {
                    translationKey: canRestoreSession ? 'initialSettingsPage.restoreStashed' : 'initialSettingsPage.signOut',
                    icon: icons.exit,
                    // The arrow keeps out whatever the menu may pass to an action. Handed over
                    // directly, signOut could take such an argument for the true with which the
                    // modal confirms.
                    action: () => signOut(),
                },
            ],
        },
    ];
    // The switcher stands outside the ScrollView and so stays in place while the sections move.
    // Each scroll event stores the new offset, so the last position is already kept when the page
    // unmounts.
    return (
        <ScreenWrapper testID="InitialSettingsPage" shouldEnableKeyboardAvoidingView={false} style={styles.bgTransparent}>
            <AccountSwitcher currentUserPersonalDetails={currentUserPersonalDetails} />
            <ScrollView
                ref={list}
                style={styles.flex1}
                contentContainerStyle={styles.pb5}
                onScroll={({currentTarget}) => saveScrollOffset(route, currentTarget.scrollTop)}
            >
                {sections.map(({sectionTranslationKey, items}) => (
                    <View key={sectionTranslationKey} role="group" accessibilityLabel={translate(sectionTranslationKey)} style={styles.pb1}>
                        <Text style={[styles.textLabelSupporting, styles.ph5, styles.pt3, styles.pb1]}>
                            {translate(sectionTranslationKey)}
                        </Text>
                        <SettingsMenu
                            isInSidebar
                            items={items}
                            currentScreen={isSmallScreenWidth ? undefined : currentScreen}
                            rowStyle={!isSmallScreenWidth && styles.mnh40}
                        />
                    </View>
                ))}
            </ScrollView>
            <SignOutModal isVisible={isAsking} onConfirm={() => signOut(true)} onCancel={cancel} />
        </ScreenWrapper>
    );
}

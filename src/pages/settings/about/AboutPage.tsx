/*
 * Presents the client with an animated coin, its version, a menu of related places and the legal
 * links. The menu entries are a constant table of translation keys and actions, which SettingsMenu
 * translates and turns into rows during rendering. Some actions navigate inside the app, others
 * spread in what openWebPage returns for an outside address, and the bug report opens a chat.
 */
import {LottieAnimations} from '@src/assets/animations';
import {icons} from '@src/assets/icons';
import {AnimationView} from '@src/components/media/AnimationView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Section} from '@src/components/screen/Section';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import Navigation from '@src/libs/Navigation/Navigation';
import {colors} from '@src/styles';
import {openWebPage} from '../openWebPage';
import {SettingsMenu} from '../SettingsMenu';
import type {SettingsMenuItem} from '../types';
import {getVersionLabel} from './getVersionLabel';

const COIN = LottieAnimations.Coin;
/**
 * Only the height is set, as a fraction of the animation's own: one that is 300 high would be
 * drawn 200 high.
 */
const COIN_SCALE = 2 / 3;

/**
 * The table can live outside the component because it holds translation keys and not texts, so the
 * titles follow the language at render time. Navigation calls are wrapped in functions so that
 * they run on a press and not while the module loads. The wrapper around navigateToValetorChat
 * also keeps any arguments of the press handler from reaching it.
 */
const ITEMS: readonly SettingsMenuItem[] = [
    {
        translationKey: 'initialSettingsPage.aboutPage.appDownloadLinks',
        icon: icons.download,
        action: () => Navigation.navigate(ROUTES.SETTINGS_APP_DOWNLOAD_LINKS),
    },
    {
        translationKey: 'initialSettingsPage.aboutPage.viewKeyboardShortcuts',
        icon: icons.bolt,
        // The active route is read at the moment of the press and travels in the address, from
        // which KeyboardShortcutsPage takes it as backTo for its back button.
        action: () => Navigation.navigate(getUrlWithBackToParam(ROUTES.KEYBOARD_SHORTCUTS, Navigation.getActiveRoute())),
    },
    {translationKey: 'initialSettingsPage.aboutPage.viewTheCode', icon: icons.eye, ...openWebPage(CONST.GITHUB_URL)},
    {translationKey: 'initialSettingsPage.aboutPage.viewOpenJobs', icon: icons['money-bag'], ...openWebPage(CONST.UPWORK_URL)},
    {translationKey: 'initialSettingsPage.aboutPage.reportABug', icon: icons.flag, action: () => navigateToValetorChat()},
];

/** What this client is, in which version, and where to go with questions. */
export default function AboutPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // The back button appears just in the narrow layout. The right-hand icon is added to copies of
    // the entries, which leaves the shared table unchanged, and SettingsMenu passes that field on
    // to the rows.
    return (
        <ScreenWrapper testID="AboutPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('initialSettingsPage.about')}
                shouldDisplaySearchRouter
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={Navigation.popToSidebar}
            />
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <Section title={translate('footer.aboutTallivo')} subtitle={translate('initialSettingsPage.aboutPage.description')}>
                    <View
                        style={[
                            styles.mh5,
                            styles.mb3,
                            styles.pv3,
                            styles.alignItemsCenter,
                            styles.borderRadiusComponentLarge,
                            {backgroundColor: COIN.backgroundColor},
                        ]}
                    >
                        <AnimationView source={COIN} autoPlay style={{height: COIN.h * COIN_SCALE}} />
                        <Text color={colors.black} style={[styles.textStrong, styles.userSelectText]}>
                            {`${translate('initialSettingsPage.versionLetter')}${getVersionLabel()}`}
                        </Text>
                    </View>
                    <SettingsMenu items={ITEMS.map((item) => ({...item, shouldShowRightIcon: true}))} />
                    <View style={[styles.ph5, styles.pt4]}>
                        <RenderHTML html={translate('initialSettingsPage.readTheTermsAndPrivacy')} />
                    </View>
                </Section>
            </ScrollView>
        </ScreenWrapper>
    );
}

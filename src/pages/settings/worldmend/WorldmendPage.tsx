/*
 * Draws the campaign page of the settings: a header, an animation on a coloured panel, and a
 * section with a menu of two rows. The rows are built once outside the component and carry
 * translation keys and navigation actions, while theme, styles, texts and layout are read through
 * hooks on every render. Control leaves the page through a row's action or through the back
 * button, which is there only in the narrow layout.
 */
import {LottieAnimations} from '@src/assets/animations';
import {icons} from '@src/assets/icons';
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import {AnimationView} from '@src/components/media/AnimationView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {Section} from '@src/components/screen/Section';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import {SettingsMenu} from '../SettingsMenu';
import type {SettingsMenuItem} from '../types';

/**
 * Gives the part that both rows share, to be spread into an item. Navigation sits inside a
 * closure, so building the list goes nowhere; the route is opened only when the action is called.
 */
const leadTo = (route: string) => ({action: () => Navigation.navigate(route), shouldShowRightIcon: true});

const ITEMS: readonly SettingsMenuItem[] = [
    {translationKey: 'chalkwingPage.iKnowATeacher', icon: icons.users, ...leadTo(ROUTES.I_KNOW_A_TEACHER)},
    {translationKey: 'chalkwingPage.iAmATeacher', icon: icons.user, ...leadTo(ROUTES.I_AM_A_TEACHER)},
];

/** The charity's campaign, and the two ways to take part. */
export default function WorldmendPage() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const animation = LottieAnimations.Worldmend;
    // The optional chaining lets a theme without an entry for this screen pass: the panel then
    // simply has no background colour. The radius works together with overflowHidden on the View,
    // which cuts the animation off at the round corners.
    const panel = {
        backgroundColor: theme.PAGE_THEMES[SCREENS.WORLDMEND.ROOT]?.backgroundColor,
        borderRadius: variables.componentBorderRadiusLarge,
    };
    return (
        <ScreenWrapper testID="WorldmendPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('sidebarScreen.worldmend')}
                shouldDisplaySearchRouter
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={Navigation.popToSidebar}
            />
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <View style={[styles.mh5, styles.mt5, styles.alignItemsCenter, styles.overflowHidden, panel]}>
                    <AnimationView autoPlay source={animation} style={{width: animation.w, maxWidth: '100%'}} />
                </View>
                <Section title={translate('chalkwingPage.chalkwing')} subtitle={translate('chalkwingPage.joinTallivoCause')}>
                    <SettingsMenu items={ITEMS} />
                </Section>
            </ScrollView>
        </ScreenWrapper>
    );
}

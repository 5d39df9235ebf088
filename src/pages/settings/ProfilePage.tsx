/*
 * Shows the current user's own details as read-only rows below a large avatar. The personal
 * details hook supplies the data, from which a small table of labels and values is built on each
 * render and then mapped to rows. Nothing can be changed here, as the rows are not interactive.
 */
import {Avatar} from '@src/components/Avatar';
import {HeaderWithBackButton} from '@src/components/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/MenuItemWithTopDescription';
import {ScreenWrapper} from '@src/components/ScreenWrapper';
import {ScrollView} from '@src/components/ScrollView';
import {Section} from '@src/components/Section';
import {View} from '@src/components/View';
import CONST from '@src/constants/CONST';
import {useCurrentUserPersonalDetails} from '@src/hooks/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';

/** What others see of the user. */
export default function ProfilePage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {accountID, avatar, displayName, login, email = '', timezone} = useCurrentUserPersonalDetails();
    // The email stands in only when login is null or undefined, and its default in the line above
    // still gives formatPhoneNumber a string when both are undefined.
    const address = formatPhoneNumber(login ?? email);
    // Each description is also the React key of its row, so the translated labels must differ from
    // one another. A missing timezone just leaves its title undefined.
    const values = [
        {description: translate('displayNamePage.headerTitle'), title: displayName},
        {description: translate('contacts.contactMethods'), title: address},
        {description: translate('timezonePage.timezone'), title: timezone?.selected},
    ];
    // The avatar's name uses || so that an empty displayName, and not just a missing one, falls
    // back to the address.
    return (
        <ScreenWrapper testID="ProfilePage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('common.profile')}
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={Navigation.popToSidebar}
            />
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <Section title={translate('profilePage.publicSection.title')} subtitle={translate('profilePage.publicSection.subtitle')}>
                    <View style={[styles.ph5, styles.pb3]}>
                        <Avatar source={avatar} avatarID={accountID} name={displayName || address} size={CONST.AVATAR_SIZE.LARGE} />
                    </View>
                    {values.map(({description, title}) => (
                        <MenuItemWithTopDescription key={description} description={description} title={title} interactive={false} />
                    ))}
                </Section>
            </ScrollView>
        </ScreenWrapper>
    );
}

/*
 * Builds the user's profile as two lists of rows, public and private, and renders both through the
 * same code. Each row shows a current value and leads to the page that edits it; nothing but the
 * sharing panel is handled on the spot. Public values come from the current user's personal
 * details and private ones from a separate store, so each kind has its own helper that pairs a
 * field's errors with the way to dismiss them. The avatar is no row: it is drawn at the top of the
 * first section.
 */
import {useState} from 'react';
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Avatar} from '@src/components/media/Avatar';
import {Button} from '@src/components/controls/Button';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Section} from '@src/components/screen/Section';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useOwnStatus} from '@src/hooks/people/useCustomStatus';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {describeAddress} from '@src/libs/formats/describeAddress';
import Navigation from '@src/libs/Navigation/Navigation';
import {pickCurrentAddress} from '@src/libs/people/PersonalDetailsUtils';
import {getLoginListBrickRoadIndicator} from '@src/libs/people/UserUtils';
import {dismissError} from '@src/libs/server/API';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {PrivateField, PublicField} from '@src/types/lodex/people/PersonalDetails';
import {getPronounsKey} from './getPronounsKey';
import {ShareProfile} from './ShareProfile';

const {ERROR} = CONST.BRICK_ROAD_INDICATOR_STATUS;

/**
 * One line of a section. The route and the error parts are taken out when rendering, and the rest
 * is spread onto the menu item, so a new field here reaches that component unless it is taken out
 * too.
 */
interface ProfileRow {
    description: string;
    /**
     * May be empty or missing when the user hasn't filled in the value; the row is still shown, as
     * it is the way to the page where that is done.
     */
    title?: string;
    route: string;
    /**
     * Marks a row whose page has something to attend to. It is separate from errors, which are
     * spelt out under the row.
     */
    brickRoadIndicator?: ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS>;
    /** Why the last change was refused. */
    errors?: Errors | null;
    /**
     * Goes with errors: the two helpers in the page supply both together. The row of contact
     * methods has neither and relies on its indicator.
     */
    onClose?: () => void;
}

/** Who the user is: first what everybody sees, then what nobody else does. */
export default function ProfilePage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    // The two layout values do different jobs: the narrow layout brings the back button and space
    // above the avatar, while a large screen adds padding to the sections.
    const {shouldUseNarrowLayout, isLargeScreenWidth} = useResponsiveLayout();
    const user = useCurrentUserPersonalDetails();
    const {accountID, avatar, displayName, email = '', timezone = CONST.DEFAULT_TIME_ZONE} = user;
    const status = useOwnStatus();
    const [privateDetails] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const [loginList] = useLodex(LODEXKEYS.LOGIN_LIST);
    // Only whether the vacation delegate has errors matters here, so the selector reduces it to a
    // boolean. The delegate has no row of its own on this page, and the status row carries the
    // mark.
    const [hasDelegateError = false] = useLodex(LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE, {selector: (delegate) => !!delegate?.errors});
    const [isSharing, setIsSharing] = useState(false);

    // Can be empty, in which case the avatar is given the login as its name. The row itself shows
    // the name as it is, without that fallback.
    const name = formatPhoneNumber(displayName);
    // The email steps in only when the login is null or undefined; an empty login would be kept.
    const login = formatPhoneNumber(user.login ?? email);
    // A key for the translations, not a text to show. Without one the row has no title, since the
    // lookup is skipped.
    const pronouns = getPronounsKey(user.pronouns);
    // Held in a constant of its own so that the check for a missing date still counts for
    // TypeScript inside the callback that formats it.
    const dob = privateDetails?.dob;
    const address = pickCurrentAddress(privateDetails);
    // Gives a row the errors of one public field and the means to clear them. The result is spread
    // into the row, so its two names must match those of ProfileRow and of OfflineWithFeedback,
    // which the avatar spreads it onto directly.
    const getPublicError = (field: PublicField) => ({
        errors: user.errorFields?.[field],
        // The list holds the details of many accounts, so the path picks out the user's own entry.
        // For account 42 and the status, it is path ["42"] with fields ["status"]. The ID is made
        // a string because it serves as a key.
        onClose: () => dismissError(LODEXKEYS.PERSONAL_DETAILS_LIST, {path: [`${accountID}`], fields: [field]}),
    });
    // The counterpart for private fields. The field names the error, which needn't be the name of
    // a value: legalName covers both the first and last legal name, and addresses covers the one
    // address shown.
    const getPrivateError = (field: PrivateField) => ({
        errors: privateDetails?.errorFields?.[field],
        // No path is needed, as this store holds the details of a single user directly.
        onClose: () => dismissError(LODEXKEYS.PRIVATE_PERSONAL_DETAILS, {fields: [field]}),
    });
    // The order counts: the section at index 0 gets the avatar and no line above it, so a section
    // put in front would take both over. In the status title, trimming removes the space that is
    // left when one part is missing: no emoji and "Away" give " Away", shown as "Away", and with
    // neither the title is empty.
    const sections: Array<{title: string; subtitle: string; rows: ProfileRow[]}> = [
        {
            title: translate('profilePage.publicSection.title'),
            subtitle: translate('profilePage.publicSection.subtitle'),
            rows: [
                {
                    description: translate('displayNamePage.headerTitle'),
                    title: name,
                    route: ROUTES.SETTINGS_DISPLAY_NAME,
                    ...getPublicError('displayName'),
                },
                {
                    description: translate('contacts.contactMethods'),
                    title: login,
                    route: ROUTES.SETTINGS_CONTACT_METHODS,
                    brickRoadIndicator: getLoginListBrickRoadIndicator(loginList, email),
                },
                {
                    description: translate('statusPage.status'),
                    title: `${status?.emojiCode ?? ''} ${status?.text ?? ''}`.trim(),
                    route: ROUTES.SETTINGS_STATUS,
                    brickRoadIndicator: hasDelegateError ? ERROR : undefined,
                    ...getPublicError('status'),
                },
                {
                    description: translate('pronounsPage.pronouns'),
                    title: pronouns && translate(`pronouns.${pronouns}`),
                    route: ROUTES.SETTINGS_PRONOUNS,
                    ...getPublicError('pronouns'),
                },
                {
                    description: translate('timezonePage.timezone'),
                    title: timezone.selected,
                    route: ROUTES.SETTINGS_TIMEZONE,
                    ...getPublicError('timezone'),
                },
            ],
        },
        {
            title: translate('profilePage.privateSection.title'),
            subtitle: translate('profilePage.privateSection.subtitle'),
            rows: [
                {
                    description: translate('privatePersonalDetails.legalName'),
                    title: Str.joinNames(privateDetails?.legalFirstName, privateDetails?.legalLastName),
                    route: ROUTES.SETTINGS_LEGAL_NAME,
                    ...getPrivateError('legalName'),
                },
                {
                    description: translate('common.dob'),
                    title: dob && consult(() => DateUtils.formatWithUTCTimeZone(dob, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT)),
                    route: ROUTES.SETTINGS_DATE_OF_BIRTH,
                    ...getPrivateError('dob'),
                },
                {
                    description: translate('common.phoneNumber'),
                    title: formatPhoneNumber(privateDetails?.phoneNumber),
                    route: ROUTES.SETTINGS_PHONE_NUMBER,
                    ...getPrivateError('phoneNumber'),
                },
                {
                    description: translate('privatePersonalDetails.address'),
                    title: address && describeAddress(address),
                    route: ROUTES.SETTINGS_ADDRESS,
                    ...getPrivateError('addresses'),
                },
            ],
        },
    ];
    // Section titles and row routes double as React keys, so they must be distinct among their
    // siblings. Around the avatar there are two feedback wrappers: the outer one shows errors
    // below the whole strip, and the inner one applies the pending state to the picture alone,
    // leaving the button beside it out. ShareProfile stays mounted throughout, and isSharing only
    // switches its visibility.
    return (
        <ScreenWrapper testID="ProfilePage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('common.profile')}
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={Navigation.popToSidebar}
            >
                <Button icon={icons['qr-code']} text={translate('common.share')} onPress={() => setIsSharing(true)} />
            </HeaderWithBackButton>
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                {sections.map(({title, subtitle, rows}, index) => (
                    <Section key={title} hasLine={index > 0} title={title} subtitle={subtitle} style={isLargeScreenWidth && styles.pr3}>
                        {index === 0 && (
                            <OfflineWithFeedback errorRowStyles={styles.ph5} {...getPublicError('avatar')}>
                                <View
                                    style={[
                                        styles.flexRow,
                                        styles.alignItemsCenter,
                                        styles.gap4,
                                        styles.ph5,
                                        styles.pb3,
                                        shouldUseNarrowLayout && styles.pt2,
                                    ]}
                                >
                                    <OfflineWithFeedback pendingAction={user.pendingFields?.avatar}>
                                        <Avatar source={avatar} avatarID={accountID} name={name || login} size={CONST.AVATAR_SIZE.LARGE} />
                                    </OfflineWithFeedback>
                                    <Button
                                        small
                                        icon={icons.camera}
                                        text={translate('profilePage.changePicture')}
                                        onPress={() => Navigation.navigate(ROUTES.SETTINGS_AVATAR)}
                                    />
                                </View>
                            </OfflineWithFeedback>
                        )}
                        {rows.map(({route, errors, onClose, ...row}) => (
                            <OfflineWithFeedback key={route} errors={errors} errorRowStyles={[styles.ph5, styles.pb2]} onClose={onClose}>
                                <MenuItemWithTopDescription {...row} shouldShowRightIcon onPress={() => Navigation.navigate(route)} />
                            </OfflineWithFeedback>
                        ))}
                    </Section>
                ))}
            </ScrollView>
            <ShareProfile isVisible={isSharing} onClose={() => setIsSharing(false)} />
        </ScreenWrapper>
    );
}

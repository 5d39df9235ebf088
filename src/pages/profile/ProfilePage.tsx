/*
 * Shows a person found by account ID or by address, with contact details and the rows that suit
 * the viewer. The route gives the ID and address; the page looks in the stored personal details
 * first and asks the service for the profile as well. Until that answer arrives an unknown person
 * shows as loading, after which an address alone can still make a minimal person. Contact then
 * gets the person, while ChatRows gets the account ID and finds the shared chat itself; on the
 * user's own profile a settings row takes its place.
 */
import {useEffect} from 'react';
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItem} from '@src/components/lists/MenuItem';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {PromotedActionsBar, promotedActionBuilders} from '@src/components/reports/PromotedActionsBar';
import {ProfileAvatar} from '@src/components/reports/ReportActionAvatars';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCustomStatus} from '@src/hooks/people/useCustomStatus';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {TranslationPath} from '@src/languages/types';
import {openPublicProfilePage} from '@src/libs/actions/people/PersonalDetailsActions';
import {isValidAccountIDForRoute} from '@src/libs/people/isValidAccountIDForRoute';
import {navigateToReportPrivateNotes} from '@src/libs/reports/navigateToReportPrivateNotes';
import {addSMSDomainIfPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    getChatByParticipants,
    getCurrentUserAccountID,
    getDisplayNameForParticipant,
    getReportNotificationPreference,
    isHiddenForCurrentUser,
} from '@src/libs/reports/ReportUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import {AutoUpdateTime} from './AutoUpdateTime';

/**
 * Route parameters arrive as text and may all be missing, so the page converts the ID and supplies
 * its own fallbacks.
 */
interface ProfileRoute {
    params?: {accountID?: string; login?: string; backTo?: string};
}

/** What somebody is called, and how to reach them. */
function Contact({person}: {person: PersonalDetails}) {
    const {translate, formatPhoneNumber} = useLocalize();
    // Empty defaults let the string calls below run on a person with few details, and the rows for
    // empty values are left out.
    const {login = '', pronouns = '', timezone} = person;
    const isPhone = Str.isSMSLogin(login);
    const {PREFIX} = CONST.PRONOUNS;
    // Pronouns picked from the known list are stored as the prefix plus a key, and the part after
    // the prefix selects the translation. Text without the prefix is shown as it was written.
    const pronounsText = pronouns.startsWith(PREFIX) ? translate(`pronouns.${pronouns.slice(PREFIX.length)}` as TranslationPath) : pronouns;
    // A phone login is displayed in formatted form but copied without its SMS domain, so what
    // lands on the clipboard is the bare number. The key on AutoUpdateTime remounts it when the
    // zone changes, so its initial time is worked out for the new zone at once rather than at the
    // next tick.
    return (
        <>
            {!!login && (
                <MenuItemWithTopDescription
                    copyable
                    interactive={false}
                    title={isPhone ? formatPhoneNumber(login) : login}
                    copyValue={Str.removeSMSDomain(login)}
                    description={translate(isPhone ? 'common.phoneNumber' : 'common.email')}
                />
            )}
            {!!pronounsText && (
                <MenuItemWithTopDescription
                    interactive={false}
                    title={pronounsText}
                    description={translate('profilePage.preferredPronouns')}
                />
            )}
            {!!timezone && <AutoUpdateTime key={timezone.selected} timezone={timezone} />}
        </>
    );
}

/** What the user has settled for the chat with somebody. */
function ChatRows({accountID}: {accountID: number}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const ownAccountID = consult(getCurrentUserAccountID) ?? CONST.DEFAULT_NUMBER_ID;
    // The chat is looked up by its two participants, the person and the user. It may not exist, in
    // which case there is no ID.
    const chatID = consult(() => getChatByParticipants([accountID, ownAccountID]))?.reportID;
    // Subscribes to the whole chat by its ID, so changed settings or notes show up here. Without
    // an ID no key is passed, and the component ends at the check below.
    const [chat] = useLodex(chatID ? `${LODEXKEYS.DARUZUZION.REPORT}${chatID}` : undefined, {allowDynamicKey: true});
    if (!chat) {
        return null;
    }
    const preference = consult(() => getReportNotificationPreference(chat));
    // One failed note by any author is enough to mark the notes row with an error.
    const hasNoteError = Object.values(chat.privateNotes ?? {}).some(({errors}) => errors);
    // The notification row is left out for a chat that counts as hidden, while the notes row
    // remains.
    return (
        <>
            {!consult(() => isHiddenForCurrentUser(preference)) && (
                <MenuItemWithTopDescription
                    title={translate(`notificationPreferencesPage.notificationPreferences.${preference}`)}
                    description={translate('notificationPreferencesPage.label')}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(ROUTES.REPORT_SETTINGS_NOTIFICATION_PREFERENCES.getRoute(chat.reportID))}
                />
            )}
            <MenuItem
                icon={icons.pencil}
                title={translate('privateNotes.title')}
                brickRoadIndicator={hasNoteError ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                shouldShowRightIcon
                onPress={() => navigateToReportPrivateNotes(chat, ownAccountID)}
            />
        </>
    );
}

/** A person: the picture, the name, how to reach them, and what the user settled for the chat with them. */
export default function ProfilePage({route}: {route: ProfileRoute}) {
    const {login, backTo} = route.params ?? {};
    // Turns "12" into 12. A missing ID becomes the default number, and text that is no number
    // becomes NaN; isValidAccountIDForRoute decides further down whether the result may be
    // requested.
    const accountID = Number(route.params?.accountID ?? CONST.DEFAULT_NUMBER_ID);
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const address = addSMSDomainIfPhoneNumber(login);
    // The ID wins, and the address is tried only if no one is stored under it. Without the check
    // for an empty address, a person with no login could match a missing one. The selector closes
    // over the ID and address, so both are listed as its dependencies.
    const [known] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {
            selector: (people) =>
                people?.[accountID] ?? Object.values(people ?? {}).find((details) => !!address && details?.login === address),
        },
        [accountID, address],
    );
    // No stored metadata counts as loading. The request starts in an effect, after the first
    // render, and without this default an unknown person would briefly show as not found.
    const [isLoading = true] = useLodex(LODEXKEYS.PERSONAL_DETAILS_METADATA, {selector: (metadata) => metadata?.[accountID]?.isLoading}, [
        accountID,
    ]);
    const isValid = isValidAccountIDForRoute(accountID);
    // Requests the profile even when the person is already known, so stored details can be
    // refreshed. An ID that fails the check sends nothing.
    useEffect(() => {
        if (isValid) {
            openPublicProfilePage(accountID, address);
        }
    }, [accountID, address, isValid]);

    // Anybody can be mentioned, and written to, by an address alone
    const person: PersonalDetails | undefined = known ?? (Str.isValidEmail(address) ? {accountID, login: address} : undefined);
    const goBack = () => Navigation.goBack(backTo);
    // The user's own profile gets no message button, and a link to settings instead of the chat
    // rows.
    const isUser = accountID === consult(getCurrentUserAccountID);
    // The ID of the person found is preferred, since a match by address may sit under another ID
    // than the route's. An empty name falls back to the formatted login.
    const name =
        consult(() => getDisplayNameForParticipant({accountID: person?.accountID ?? accountID})) || formatPhoneNumber(person?.login);
    const {emojiCode = '', text = ''} = useCustomStatus(person?.status, person?.timezone?.selected) ?? {};
    // Trimming removes the space left by a missing half: no emoji and "Lunch" gives "Lunch", and
    // with both missing the text is empty and its line is dropped.
    const status = `${emojiCode} ${text}`.trim();
    // Only a valid ID is worth waiting for, because no request goes out for any other. Stored
    // details are shown straight away, even while they are being refreshed.
    if (!known && isValid && isLoading) {
        return <FullScreenLoadingIndicator extraLoadingContext={{context: 'ProfilePage'}} />;
    }
    // These children are evaluated even when the not-found view is shown, so reads of the person
    // must cope with its absence.
    return (
        <ScreenWrapper testID="PublicProfilePage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView shouldShow={!person} onBackButtonPress={goBack}>
                <HeaderWithBackButton title={translate('common.profile')} onBackButtonPress={goBack} />
                <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                    <View style={[styles.alignItemsCenter, styles.ph5, styles.pt2, styles.pb5]}>
                        <ProfileAvatar
                            useProfileNavigationWrapper={!!person?.avatar}
                            source={person?.avatar}
                            avatarID={accountID}
                            name={name}
                            size={CONST.AVATAR_SIZE.X_LARGE}
                        />
                        <Text
                            role="heading"
                            aria-level={2}
                            style={[styles.textHeadline, styles.textAlignCenter, styles.breakWord, styles.mt4]}
                        >
                            {name}
                        </Text>
                        {!!status && <Text style={[styles.textSupporting, styles.textAlignCenter, styles.mt1]}>{status}</Text>}
                    </View>
                    <PromotedActionsBar
                        promotedActions={isUser || !person?.login ? [] : [promotedActionBuilders.message({accountID, login: person.login})]}
                    />
                    {person && <Contact person={person} />}
                    {isUser ? (
                        <MenuItem
                            icon={icons.pencil}
                            title={translate('common.settings')}
                            shouldShowRightIcon
                            onPress={() => Navigation.navigate(ROUTES.SETTINGS_PROFILE)}
                        />
                    ) : (
                        <ChatRows accountID={accountID} />
                    )}
                </ScrollView>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

/*
 * Shows the chosen call for a last look and passes it to confirmBooking. The choice isn't handed
 * over by the route: it comes from the stored booking draft, which the page before has to save
 * first. Any part of the draft may be absent, so the rows show what there is and the button works
 * only once date, time, guide and report are all known. Both the back button and the date row lead
 * back to choosing.
 */
import {useEffect} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {SettingRow} from '@src/components/lists/SettingRow';
import {Avatar} from '@src/components/media/Avatar';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {confirmBooking} from '@src/libs/actions/onboarding/ScheduleCallActions';
import {openPublicProfilePage} from '@src/libs/actions/people/PersonalDetailsActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {describeCallTime, getCallTimezone} from '@src/libs/onboarding/setupCalls';
import {getDefaultAvatarURL} from '@src/libs/people/UserAvatarUtils';

/**
 * Shows the guide by name and login. The draft holds no more than an account ID and an email, so
 * the rest comes from the stored personal details, which are requested if this person isn't among
 * them.
 */
function GuideRow({accountID, email}: {accountID: number; email: string}) {
    const {translate} = useLocalize();
    // The selector narrows the whole list to one person, and accountID is given as a dependency
    // because the selector reads it.
    const [known, {status}] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST, {selector: (people) => people?.[accountID]}, [accountID]);
    // Before the list is loaded a missing person means nothing yet. Waiting for the status avoids
    // a request for someone who is already stored.
    const isUnknown = status === 'loaded' && !known;
    // Asks once each time the guide turns out to be unknown, not on every render.
    useEffect(() => {
        if (isUnknown) {
            openPublicProfilePage(accountID);
        }
    }, [isUnknown, accountID]);
    // Until the details arrive the email stands in for both name and login, so the row may show it
    // twice. These defaults replace undefined only, not null or an empty text.
    const {displayName = email, login = email, avatar = getDefaultAvatarURL({accountID, accountEmail: email})} = known ?? {};
    return (
        <SettingRow
            label={translate('scheduledCall.confirmation.setupSpecialist')}
            value={displayName}
            furtherDetails={login}
            leftComponent={<Avatar source={avatar} avatarID={accountID} name={displayName} />}
        />
    );
}

/** The call as it was chosen, before the scheduling service's page books it. */
export default function ScheduleCallConfirmationPage({route}: PageProps<{reportID: string}>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const person = useCurrentUserPersonalDetails();
    const [draft] = useLodex(LODEXKEYS.SCHEDULE_CALL_DRAFT);
    // This reportID is the draft's own and goes into the booking; the one from the route serves
    // for going back.
    const {date, timeSlot, guide, reportID} = draft ?? {};
    const timezone = getCallTimezone(person);
    // Picking another day on the page before stores the new date with a null time. The time is
    // then undefined here and the row has no value.
    const time = date && timeSlot ? consult(() => describeCallTime(timeSlot, timezone)) : undefined;
    // Either complete or undefined. With a date but no time yet it is undefined, which disables
    // the button and also makes the press do nothing.
    const booking = date && timeSlot && guide && reportID ? {date, timeSlot, guide, reportID} : undefined;
    const chooseAgain = () => Navigation.goBack(ROUTES.SCHEDULE_CALL_BOOK.getRoute(route.params.reportID));
    return (
        <ScreenWrapper testID="ScheduleCallConfirmationPage" includeSafeAreaPaddingBottom shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={translate('scheduledCall.confirmation.title')} onBackButtonPress={chooseAgain} />
            <ScrollView style={styles.flex1}>
                <Text style={[styles.textSupporting, styles.ph5, styles.pb4]}>{translate('scheduledCall.confirmation.description')}</Text>
                {!!guide?.accountID && <GuideRow accountID={guide.accountID} email={guide.email} />}
                <SettingRow
                    label={translate('scheduledCall.confirmation.dateTime')}
                    value={time && translate('scheduledCall.confirmation.dayAndHours', time)}
                    numberOfLinesTitle={2}
                    onPress={chooseAgain}
                />
                <SettingRow
                    label={translate('scheduledCall.confirmation.meetingLength')}
                    value={translate('scheduledCall.confirmation.minutes')}
                />
            </ScrollView>
            <FixedFooter>
                <Button
                    large
                    success
                    isDecisive
                    pressOnEnter
                    text={translate('scheduledCall.confirmation.title')}
                    isDisabled={!booking}
                    onPress={() => booking && confirmBooking(booking, person, timezone)}
                />
            </FixedFooter>
        </ScreenWrapper>
    );
}

/*
 * Shows the free times for a setup call by day and stores the user's pick. The page requests the
 * guides' schedule, turns it into slots in the user's timezone, and draws the picker, a skeleton
 * or a message, depending on whether there are slots and whether loading goes on. The picker keeps
 * its selection in the booking draft, not in local state, so the confirmation page can read it.
 * Leaving by the header's back button clears that draft.
 */
import {parseISO} from 'date-fns';
import {useEffect} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {MarkedText} from '@src/components/controls/MarkedText';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {OptionsListSkeletonView} from '@src/components/feedback/Skeletons';
import {CalendarPicker} from '@src/components/forms/DatePicker';
import {SettingRow} from '@src/components/lists/SettingRow';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {
    clearBookingDraft,
    getGuideCallAvailabilitySchedule,
    saveBookingDraft,
    sendScheduleCallNudge,
} from '@src/libs/actions/onboarding/ScheduleCallActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {describeCallTime, getCallTimezone, getFreeSlots} from '@src/libs/onboarding/setupCalls';

/**
 * Derived from getFreeSlots, so the picker follows when the shape of a slot changes.
 */
type Slots = ReturnType<typeof getFreeSlots>;

/**
 * Draws a calendar and, below it, a button for each time of the selected day. The page renders it
 * only when there is at least one slot.
 */
function SlotPicker({reportID, slots, timezone}: {reportID: string; slots: Slots; timezone: string}) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const consult = useRule();
    const [draft] = useLodex(LODEXKEYS.SCHEDULE_CALL_DRAFT);
    // One entry per slot, so a day with three free times stands here three times.
    const days = slots.map(({date}) => date);
    // The ends of the calendar's range. Nothing is sorted here, so the slots have to come in date
    // order. The empty defaults are for the type checker, as there is always a first slot.
    const [firstDay = '', lastDay = ''] = [days[0], days.at(-1)];
    // A stored day counts only while it still has free times. With slots on the 3rd and the 5th, a
    // draft for the 5th selects the 5th, and a draft for the 4th falls back to the 3rd.
    const day = days.find((date) => date === draft?.date) ?? firstDay;
    const ofDay = slots.filter(({date}) => date === day);
    // Any time of the day would do for its heading; the first is simply at hand.
    const firstTime = ofDay[0]?.timeSlot;
    const choose = (slot: Slots[number]) => {
        // Must come before the navigation, because the confirmation page reads date, time and
        // guide from the draft. Picking a day in the calendar instead saves null for time and
        // guide, so that a time from another day can't stay behind.
        saveBookingDraft({...slot, reportID});
        Navigation.navigate(ROUTES.SCHEDULE_CALL_CONFIRMATION.getRoute(reportID));
    };
    return (
        <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
            <Text style={[styles.textSupporting, styles.ph5, styles.pb4]}>{translate('scheduledCall.book.description')}</Text>
            <View style={styles.ph4}>
                <CalendarPicker
                    value={day}
                    minDate={parseISO(firstDay)}
                    maxDate={parseISO(lastDay)}
                    selectableDays={days}
                    onSelected={(date) => saveBookingDraft({date, reportID, timeSlot: null, guide: null})}
                />
            </View>
            <SettingRow
                label={translate('timezonePage.timezone')}
                value={timezone}
                route={getUrlWithBackToParam(ROUTES.SETTINGS_TIMEZONE, ROUTES.SCHEDULE_CALL_BOOK.getRoute(reportID))}
            />
            <View style={[styles.ph5, styles.pv3]}>
                <MarkedText
                    html={translateHTML('scheduledCall.book.slots', {
                        date: firstTime ? consult(() => describeCallTime(firstTime, timezone)).day : '',
                    })}
                    style={styles.textSupporting}
                />
            </View>
            <View style={[styles.ph5, styles.gap2, {display: 'grid', gridTemplateColumns: '1fr 1fr'}]}>
                {ofDay.map((slot) => (
                    <Button
                        key={slot.timeSlot}
                        success={slot.timeSlot === draft?.timeSlot}
                        text={consult(() => describeCallTime(slot.timeSlot, timezone)).start}
                        onPress={() => choose(slot)}
                    />
                ))}
            </View>
        </ScrollView>
    );
}

/** The days and times at which a guide is free. */
export default function ScheduleCallPage({route}: PageProps<{reportID: string}>) {
    const {reportID} = route.params;
    const theme = useTheme();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const person = useCurrentUserPersonalDetails();
    // The schedule is stored with the report's other name-value pairs; the selector takes just
    // that part.
    const [schedule] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS}${reportID}`, {
        selector: (pairs) => pairs?.calendlySchedule,
    });
    // Used for finding the slots as well as for writing their times, so that days and hours agree.
    const timezone = getCallTimezone(person);
    const slots = consult(() => getFreeSlots(schedule, timezone));
    // Requests the schedule on opening, and again when the report changes or the connection
    // returns. Nothing is sent while offline.
    useEffect(() => {
        if (!isOffline) {
            getGuideCallAvailabilitySchedule(reportID);
        }
    }, [reportID, isOffline]);

    // Runs for the header's back button, not when a slot is chosen, so the draft survives the step
    // to the confirmation page.
    const leave = () => {
        // The nudge is sent only if there were times the user could have picked.
        if (slots.length > 0) {
            sendScheduleCallNudge(person.accountID, reportID);
        }
        // Without this, the next visit would start from the day and time chosen earlier.
        clearBookingDraft();
        Navigation.goBack();
    };
    // No schedule yet counts as loading, so the first render shows the skeleton and not "no
    // results". Once slots exist this no longer matters: the picker stays while a new request
    // runs. With loading finished and no slots, the message appears, with the general error text
    // if the schedule has no guides.
    const isLoading = schedule?.isLoading ?? true;
    return (
        <ScreenWrapper testID="ScheduleCallPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('scheduledCall.book.title')} onBackButtonPress={leave} />
            <FullPageOfflineBlockingView>
                {slots.length > 0 && <SlotPicker {...{reportID, slots, timezone}} />}
                {slots.length === 0 && isLoading && <OptionsListSkeletonView />}
                {slots.length === 0 && !isLoading && (
                    <BlockingMessageView
                        icon={icons.calendar}
                        iconColor={theme.icon}
                        title={translate('common.noResultsFound')}
                        subtitle={schedule?.guides ? undefined : translate('common.genericErrorMessage')}
                        linkTranslationKey="search.tryAgain"
                        onLinkPress={() => getGuideCallAvailabilitySchedule(reportID)}
                    />
                )}
            </FullPageOfflineBlockingView>
        </ScreenWrapper>
    );
}

/*
 * Offers help with the setup in a dropdown whose choices depend on the call stored for the report.
 * With a call ahead it shows the time and lets the user reschedule or cancel; without one it
 * offers to book. The webinar closes the list in both cases. Nothing is kept here: the actions
 * change the stored records, and useLodex brings the new state back.
 */
import {icons} from '@src/assets/icons';
import {ButtonWithDropdownMenu} from '@src/components/controls/ButtonWithDropdownMenu';
import type {DropdownOption} from '@src/components/controls/ButtonWithDropdownMenu';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {cancelBooking, clearBookingDraft, rescheduleBooking} from '@src/libs/actions/onboarding/ScheduleCallActions';
import {openExternalLink} from '@src/libs/actions/platform/Link';
import Navigation from '@src/libs/Navigation/Navigation';
import {describeCallTime, getCallTimezone, isUpcomingCall, reportNameValuePartsSelector} from '@src/libs/onboarding/setupCalls';

const {SCHEDULE_CALL, EVENT_TIME, RESCHEDULE, CANCEL, REGISTER_FOR_WEBINAR} = CONST.ONBOARDING_HELP;

/** The ways to get help with the setup: a call with a guide, or a webinar. */
export function OnboardingHelpDropdownButton({reportID}: {reportID: string}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const timezone = getCallTimezone(useCurrentUserPersonalDetails());
    // The key is the shared prefix followed by the report's ID, so each report has a call of its
    // own.
    const [latest] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS}${reportID}`, {selector: reportNameValuePartsSelector});
    // A call that no longer counts as upcoming is treated like none, which brings the offer to
    // book back.
    const call = isUpcomingCall(latest) ? latest : undefined;

    const book = () => {
        // The draft is cleared before the page opens, so that what was left of an earlier booking
        // isn't taken up again.
        clearBookingDraft();
        Navigation.navigate(ROUTES.SCHEDULE_CALL_BOOK.getRoute(reportID));
    };
    // In a constant of its own the value keeps its narrowed type inside the callback below, where
    // it has to be a string.
    const eventTime = call?.eventTime;
    // The first row of a booked call only tells its time, so it isn't interactive and has no
    // onSelected.
    const callOptions: Array<DropdownOption<string>> = eventTime
        ? [
              {value: EVENT_TIME, icon: icons.calendar, interactive: false, ...consult(() => describeLines(eventTime, timezone))},
              {
                  value: RESCHEDULE,
                  icon: icons.history,
                  text: translate('scheduledCall.reschedule'),
                  onSelected: () => rescheduleBooking(call),
              },
              {value: CANCEL, icon: icons.close, text: translate('common.cancel'), onSelected: () => cancelBooking(call)},
          ]
        : [{value: SCHEDULE_CALL, icon: icons.phone, text: translate('scheduledCall.book.title'), onSelected: book}];
    const webinar = {
        value: REGISTER_FOR_WEBINAR,
        icon: icons.monitor,
        text: translate('scheduledCall.registerForWebinar'),
        onSelected: () => openExternalLink(CONST.REGISTER_FOR_WEBINAR_URL),
    };
    return (
        <ButtonWithDropdownMenu
            customText={translate(call ? 'scheduledCall.callScheduled' : 'initialSettingsPage.help')}
            options={[...callOptions, webinar]}
        />
    );
}

/**
 * The result is spread into the row that shows the time: the day becomes its text and the hours
 * its description.
 */
function describeLines(start: string, timezone: string) {
    const {day, hours} = describeCallTime(start, timezone);
    return {text: day, description: hours};
}

/*
 * Carries the booking of a call with a guide from the available times to the scheduling page. The
 * times are read into the name-value pairs of the report, the user's choice is kept as a draft,
 * and confirming opens the guide's page outside the app and drops the draft. A call that is
 * already booked is moved or cancelled on such a page too, found by the last part of its event
 * URI.
 */
import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {openExternalLink} from '@src/libs/actions/platform/Link';
import Navigation from '@src/libs/Navigation/Navigation';
import {read, write} from '@src/libs/server/API';
import {requestStates} from '@src/libs/server/API/requestStates';
import {resolveServiceURL} from '@src/libs/server/Network/apiRoot';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {ScheduleCallDraft} from '@src/types/lodex/people/Profile';
import type {CalendlyCall} from '@src/types/lodex/reports/ReportNameValuePairs';

export function getGuideCallAvailabilitySchedule(reportID: string | undefined) {
    if (!reportID) {
        return;
    }
    // The optimistic and the success step clear the errors; a failure just ends the loading, so
    // whatever errors stand by then are kept.
    read(
        READ_COMMANDS.GET_GUIDE_CALL_AVAILABILITY_SCHEDULE,
        {reportID},
        requestStates(`${LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS}${reportID}`, {
            optimistic: {calendlySchedule: {isLoading: true, errors: null}},
            success: {calendlySchedule: {isLoading: false, errors: null}},
            failure: {calendlySchedule: {isLoading: false}},
        }),
    );
}

export function saveBookingDraft(draft: {[Field in keyof ScheduleCallDraft]?: ScheduleCallDraft[Field] | null}) {
    void Lodex.merge(LODEXKEYS.SCHEDULE_CALL_DRAFT, draft);
}

export function clearBookingDraft() {
    void Lodex.set(LODEXKEYS.SCHEDULE_CALL_DRAFT, null);
}

/** The booking itself is made on the scheduling service's page, which asks for the time again. */
export function confirmBooking(
    {guide, reportID}: Required<ScheduleCallDraft>,
    {displayName = '', login = ''}: Pick<PersonalDetails, 'displayName' | 'login'>,
    timezone: string,
) {
    // No invitation reaches a phone number
    const email = Str.isSMSLogin(login) ? '' : login;
    // Encoded, because a name such as "Tea & Co" would otherwise end the parameter at its
    // ampersand.
    const person = `name=${encodeURIComponent(displayName)}&email=${encodeURIComponent(email)}`;
    const origin = `utm_source=newDeck&utm_medium=report&utm_content=${reportID}`;
    openExternalLink(`${resolveServiceURL(guide.scheduleURL)}?${person}&${origin}&timezone=${timezone}`);
    clearBookingDraft();
    Navigation.dismissModal();
}

/**
 * "events/ab12" gives "ab12". Without a slash lastIndexOf is -1, so the slice starts at 0 and
 * keeps the whole text.
 */
const getEventIDFromURI = (eventURI: string) => eventURI.slice(eventURI.lastIndexOf('/') + 1);

function openEventPage(path: string, {eventURI = ''}: CalendlyCall) {
    openExternalLink(resolveServiceURL(`${CONST.SCHEDULING_SERVICE_URL}${path}${getEventIDFromURI(eventURI)}`));
}

export const rescheduleBooking = (call: CalendlyCall) => openEventPage('reschedulings/', call);
export const cancelBooking = (call: CalendlyCall) => openEventPage('cancellations/', call);

/** Tells the service that somebody looked for a time and took none. */
export function sendScheduleCallNudge(accountID: number, reportID: string) {
    void write(WRITE_COMMANDS.SEND_SCHEDULE_CALL_NUDGE, {accountID, reportID});
}

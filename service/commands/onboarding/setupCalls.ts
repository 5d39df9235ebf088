/*
 * Offers setup calls with a single guide and plays the scheduling service behind them. getSchedule
 * gives an admin the free times and a link, whose secret is kept in the vault with the account and
 * the report. showSchedulingPage finds both again by that secret and books, moves or cancels a
 * call by adding an entry to the report's calendlyCalls. The last entry of that list tells whether
 * a call is on, and freeSlots reads it across the reports to leave out taken times.
 */
import {READ_COMMANDS, TRIAL_PAGES, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {CalendlyCall} from '@src/types/lodex/reports/ReportNameValuePairs';
import {adminOfReport, allow, anybody, refuse, when} from '../../access';
import {newSecret} from '../../Accounts';
import {trialPage} from '../../answers';
import {addAction, comment} from '../../chats/chats';
import {timeNow} from '../../store/clock';
import type {Answer, Call, Handlers, Pages} from '../../Command';
import {fieldsAt, mergeUpdate, textOf} from '../../store/records';
import type {World} from '../../store/World';

const {REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const {CREATED, RESCHEDULED, CANCELLED} = CONST.SCHEDULE_CALL_STATUS;
const GUIDE = {login: `robin@${CONST.EMAIL.GUIDES_DOMAIN}`, firstName: 'Robin', lastName: 'Achterberg', displayName: 'Robin Achterberg'};
const [HOUR, DAY] = [3_600_000, 86_400_000];
/**
 * Counted in calendar days from tomorrow. Any 14 days in a row hold ten weekdays, which makes 60
 * slots with six hours a day, before the taken ones go.
 */
const DAYS_AHEAD = 14;
/** In UTC, from Monday to Friday. */
const FREE_HOURS = [9, 10.5, 13, 15, 16.5, 18];
const TRIAL_NOTE = 'This page stands in for the scheduling service: no invitation is sent, and nobody will call.';

/** What a booking page's secret stands for. The same secret names the event that is booked with it. */
interface Booking {
    /**
     * The page uses this account's access and time zone, whoever opens it.
     */
    accountID: number;
    reportID: string;
}

/**
 * The list works as a log: record adds to its end and keeps the earlier entries, so order matters
 * to its readers.
 */
function callsOf(world: World, reportID: string): CalendlyCall[] {
    const {calendlyCalls} = world.shared(`${REPORT_NAME_VALUE_PAIRS}${reportID}`);
    return Array.isArray(calendlyCalls) ? calendlyCalls : [];
}

/**
 * A call counts until SETUP_CALL_MINUTES after its start, so one in progress still blocks a new
 * booking. A missing or unreadable time parses to NaN, which fails the comparison, and then no
 * call is on.
 */
function upcomingCallOf(world: World, reportID: string): CalendlyCall | undefined {
    const last = callsOf(world, reportID).at(-1);
    return last && last.status !== CANCELLED && Date.parse(last.eventTime ?? '') + CONST.SETUP_CALL_MINUTES * 60_000 > Date.now()
        ? last
        : undefined;
}

/**
 * A cancelled or finished call frees its time. Reports without an upcoming call put undefined into
 * the set, which matches no slot. The times are compared as strings, so eventTime has to keep the
 * toISOString form in which the slots are offered.
 */
function freeSlots(world: World): string[] {
    const taken = new Set(
        world.vault
            .entries('shared', REPORT_NAME_VALUE_PAIRS)
            .map(([key]) => upcomingCallOf(world, key.slice(REPORT_NAME_VALUE_PAIRS.length))?.eventTime),
    );
    const today = Math.floor(Date.now() / DAY) * DAY;
    // The added 1 leaves out today, by UTC. getUTCDay gives 0 for Sunday and 6 for Saturday, and
    // both leave no remainder when divided by 6. An hour of 10.5 becomes 10:30.
    return Array.from({length: DAYS_AHEAD}, (_, ahead) => today + (ahead + 1) * DAY)
        .filter((day) => new Date(day).getUTCDay() % 6 !== 0)
        .flatMap((day) => FREE_HOURS.map((hour) => new Date(day + hour * HOUR).toISOString()))
        .filter((slot) => !taken.has(slot));
}

/** The guide has an account from the first time that somebody asks for one. */
function findGuide({service: {accounts}, change}: Call): number {
    const knownID = accounts.find(GUIDE.login);
    if (knownID !== undefined) {
        return knownID;
    }
    const accountID = accounts.create(change, GUIDE.login);
    // Merged only when the account is made, so a later call does not overwrite the guide's
    // profile.
    change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: GUIDE});
    return accountID;
}

function getSchedule(call: Call<'reportID'>): Answer {
    const {service, change, accountID, text} = call;
    const reportID = text('reportID');
    // Account and report together make a booking, so two admins of one room get different links.
    const isSame = (booking: unknown) => fieldsAt(booking).accountID === accountID && fieldsAt(booking).reportID === reportID;
    // A key that exists is used again, so asking twice gives the same link.
    const key = service.world.vault.entries('service', 'booking_').find(([, booking]) => isSame(booking))?.[0] ?? `booking_${newSecret()}`;
    change.note(key, {accountID, reportID} satisfies Booking);
    // The link carries the secret without its booking_ prefix, which showSchedulingPage puts back
    // when it reads the vault.
    const guide = {
        accountID: findGuide(call),
        email: GUIDE.login,
        scheduleURL: `${CONST.SCHEDULING_SERVICE_URL}bookings/${key.slice('booking_'.length)}`,
        timeSlots: freeSlots(service.world),
    };
    // The schedule travels in the answer and not through change, so this command does not put the
    // admin's link into the shared record.
    return {lodexData: [mergeUpdate(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {calendlySchedule: {guides: [guide]}})]};
}

/** The zone that the address names, or else that of the person's profile. */
function zoneOf({service, text}: Call<'timezone'>, accountID: number): string {
    const {selected} = fieldsAt(service.world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)[accountID], 'timezone');
    const isKnown = (timeZone: string) => {
        try {
            // The constructor throws a RangeError for a zone that it does not know, and that
            // serves as the test.
            return !!new Intl.DateTimeFormat('en-US', {timeZone});
        } catch {
            return false;
        }
    };
    // The zone comes unencoded, so its plus has turned into a blank.
    return [text('timezone').replace(' ', '+'), textOf(selected)].find(isKnown) ?? CONST.DEFAULT_TIME_ZONE.selected;
}

/** Plays the scheduling service. Whoever has a page's secret may use it, for as long as its owner is in the room. */
function showSchedulingPage(call: Call<'choice' | 'path' | 'timezone'>): Answer {
    const {service, change, text} = call;
    const {world} = service;
    // A path such as bookings/SECRET gives the kind of page and the secret. Further parts are
    // ignored.
    const [kind = '', secret = ''] = text('path').split('/');
    const {accountID, reportID} =
        (world.vault.read('service', `booking_${secret}`) as Booking | undefined) ?? refuse('This link is not valid');
    const current = upcomingCallOf(world, reportID);
    // Checked on each visit and for the owner of the link, not the visitor. An unknown kind gets
    // the same answer as an unknown secret.
    if (!world.canSee(accountID, `report_${reportID}`) || !['bookings', 'reschedulings', 'cancellations'].includes(kind)) {
        refuse('This link is not valid');
    }
    // Booking needs that no call is on, while moving and cancelling need one.
    if (kind === 'bookings' ? current : !current) {
        refuse(current ? 'A call is booked already. Reschedule it from the help menu of the chat.' : 'No call is booked.');
    }

    const timeZone = zoneOf(call, accountID);
    // This text is both the caption of a day and the choice that its button sends back, so it must
    // come out the same on the next request.
    const dayOf = (slot = '') => new Date(slot).toLocaleDateString('en-US', {timeZone, weekday: 'short', month: 'short', day: 'numeric'});
    const timeOf = (slot = '') => new Date(slot).toLocaleTimeString('en-US', {timeZone, hour: 'numeric', minute: '2-digit'});
    // Adds the new state as a further entry and answers with the closing page. A cancellation
    // repeats the time of the call that it ends, and entries made through the same link share
    // their eventURI.
    const record = (status: CalendlyCall['status'], eventTime: string | undefined, title: string) => {
        const entry = {
            status,
            eventTime,
            host: findGuide(call),
            eventURI: `${CONST.SCHEDULING_SERVICE_URL}events/${secret}`,
            inserted: timeNow(),
        };
        change.merge(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {calendlyCalls: [...callsOf(world, reportID), entry]});
        return trialPage(call, {
            title,
            text: `${dayOf(eventTime)}, ${timeOf(eventTime)} (${timeZone}). You can close this page and return to Tallivo.`,
        });
    };

    const choice = text('choice');
    if (kind === 'cancellations') {
        const question = {
            title: 'Cancel your setup call?',
            text: `It is on ${dayOf(current?.eventTime)} at ${timeOf(current?.eventTime)} (${timeZone}). ${TRIAL_NOTE}`,
            buttons: [{label: 'Cancel the call', choice: 'cancel'}],
        };
        return choice === 'cancel' ? record(CANCELLED, current?.eventTime, 'Your call is cancelled') : trialPage(call, question);
    }
    const slots = freeSlots(world);
    // The slots are worked out anew, so a time that was taken since the page was drawn is not
    // booked. Its ISO text matches no day either, and the visitor sees the days again.
    if (slots.includes(choice)) {
        return record(current ? RESCHEDULED : CREATED, choice, 'Your call is booked');
    }
    // With a day such as "Mon, Mar 3" as the choice, these are its free times. With anything else
    // the list is empty and the page offers the days.
    const times = slots.filter((slot) => dayOf(slot) === choice).map((slot) => ({label: timeOf(slot), choice: slot}));
    // Days are named in the person's zone: 18:00 UTC is already the next day in Tokyo. The set
    // drops repeats and keeps the order.
    const days = [...new Set(slots.map(dayOf))].map((day) => ({label: day, choice: day}));
    return trialPage(call, {
        title: `A setup call with ${GUIDE.displayName}`,
        text: `${times.length > 0 ? `Choose a time on ${choice} (${timeZone}).` : 'Choose a day.'} ${TRIAL_NOTE}`,
        buttons: times.length > 0 ? [...times, {label: 'Another day', choice: ''}] : days,
    });
}

/** Says once in a room that the offer stands. */
function nudge({service: {world}, change, text}: Call<'reportID'>) {
    const reportID = text('reportID');
    // Any entry silences the offer, even that of a cancelled call.
    if (callsOf(world, reportID).length > 0 || world.vault.read('service', `callNudge_${reportID}`)) {
        return;
    }
    change.note(`callNudge_${reportID}`, true);
    const offer = 'No time that suits you? New ones come free every day: look under <strong>Help</strong> at the top of this room.';
    addAction(world, change, reportID, comment(world, CONST.ACCOUNT_ID.VALETOR, offer));
}

/**
 * A report that is not found gives undefined here and fails the comparison.
 */
const inAdminsRoom = when<'reportID'>(
    ({service, text}) => service.world.report(text('reportID'))?.chatType === CONST.REPORT.CHAT_TYPE.POLICY_ADMINS,
);

/**
 * Visitors need not sign in, since the secret in the path tells whose booking it is.
 */
export const setupCallPages: Pages = {[TRIAL_PAGES.SCHEDULING]: allow(anybody, showSchedulingPage)};

export const setupCallHandlers: Handlers = {
    [READ_COMMANDS.GET_GUIDE_CALL_AVAILABILITY_SCHEDULE]: allow(adminOfReport(), inAdminsRoom, getSchedule),
    [WRITE_COMMANDS.SEND_SCHEDULE_CALL_NUDGE]: allow(adminOfReport(), inAdminsRoom, nudge),
};

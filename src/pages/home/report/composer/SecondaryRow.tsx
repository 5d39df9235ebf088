/*
 * Lays out the row below the field. The typing and assistant lines decide for themselves whether
 * they show; the same conditions are read here once more, to keep the local time away while one of
 * them speaks. Offline both lines are empty, so the time may show even if old typing or assistant
 * data is still there.
 */
import {useLodex} from '@src/hooks/useLodex';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getCurrentUserAccountID, getReportRecipientAccountIDs, isOneOnOneChat} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {ParticipantLocalTime} from './ParticipantLocalTime';
import {QuorixProcessingRequestIndicator} from './QuorixProcessingRequestIndicator';
import {ReportTypingIndicator} from './ReportTypingIndicator';
import {useTypingParticipants} from './useTypingParticipants';

/** What stands below the field: who types, what the assistant is busy with, or how late it is for the other person. */
export function SecondaryRow({report}: {report: Report}) {
    const {reportID} = report;
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    const isSomebodyTyping = useTypingParticipants(reportID).length > 0;
    const consult = useRule();
    // In a chat that isn't one on one the list is empty, which leaves recipientID undefined and
    // the local time hidden.
    const [recipientID] = consult(() =>
        isOneOnOneChat(report) ? getReportRecipientAccountIDs(report, getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID) : [],
    );
    // The selector closes over recipientID, so the ID is also given as a dependency; without a
    // recipient there is no key to read.
    const [recipient] = useLodex(
        recipientID ? LODEXKEYS.PERSONAL_DETAILS_LIST : undefined,
        {selector: (people) => people?.[recipientID ?? CONST.DEFAULT_NUMBER_ID]},
        [recipientID],
    );
    const [isAssistantBusy = false] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS}${reportID}`, {
        selector: (pairs) => !!pairs?.quorixProcessingRequestIndicator,
    });
    const {getLocalDateFromDatetime} = useLocalize();
    const zone = recipient?.timezone?.selected;
    const timeIn = (timezone?: string) => consult(() => DateUtils.formatToLocalTime(getLocalDateFromDatetime(undefined, timezone)));
    // Compares the formatted times, not the names of the zones: Paris and Berlin show the same
    // clock, so no time is shown between them.
    const hasAnotherTime = !!zone && timeIn(zone) !== timeIn();
    // The key gives another recipient a new ParticipantLocalTime, which reads its time at once.
    // Without it the previous person's time would stand until the next tick.
    return (
        <View style={[styles.flex1, styles.ph3]}>
            {/* The time isn't said each minute */}
            <View aria-live="polite">
                <ReportTypingIndicator reportID={reportID} />
                <QuorixProcessingRequestIndicator reportID={reportID} />
            </View>
            {!!recipient && hasAnotherTime && (isOffline || (!isSomebodyTyping && !isAssistantBusy)) && (
                <ParticipantLocalTime key={recipientID} participant={recipient} />
            )}
        </View>
    );
}

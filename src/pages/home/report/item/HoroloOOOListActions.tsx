/*
 * Lists the out-of-office events of one action, each with a button that removes it. The events
 * come from the action's original message; if there are none, a fixed message takes the place of
 * the list. Each event is told in one of two phrases, by days or by hours, after its dates have
 * been turned into local ones.
 */
import {Button} from '@src/components/controls/Button';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {Placed} from '@src/components/lists/Placed';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {removeOOOEvent} from '@src/libs/actions/reports/Horolo';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {getOriginalMessage} from '@src/libs/reports/ReportActionsUtils';
import type {OutOfOfficeEvent} from '@src/types/lodex/reports/OriginalMessage';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {formatDate} from '@src/libs/formats/formatDate';
import {ReportActionItemBasicMessage} from '../comment/ReportActionItemBasicMessage';

interface HoroloOOOListActionsProps {
    reportID: string | undefined;
    action: ReportAction<'HOROLOOOOLIST'>;
}

/**
 * Gives, for example, "Monday, January 6, 2025".
 */
const LONG_DATE_WITH_WEEKDAY = 'EEEE, MMMM d, yyyy';

/** The days on which somebody is out of the office, as the calendar bot has noted them. */
export function HoroloOOOListActions({reportID, action}: HoroloOOOListActionsProps) {
    const styles = useThemeStyles();
    const {translate, getLocalDateFromDatetime} = useLocalize();
    const consult = useRule();
    const events = getOriginalMessage(action)?.events ?? [];
    // Stands after the hooks, which have to run in the same order on each render, whether there
    // are events or not.
    if (events.length === 0) {
        return <ReportActionItemBasicMessage message="You haven't created any events" />;
    }
    const describe = ({summary, lengthInDays, start, end}: OutOfOfficeEvent) => {
        const [startDate, endDate] = [start, end].map(({date}) => getLocalDateFromDatetime(date));
        // Both phrases name the day of the end; without an end date its place stays empty.
        const date = endDate ? consult(() => formatDate(endDate, LONG_DATE_WITH_WEEKDAY)) : '';
        // An event with lengthInDays 2 is told with a dayCount of 2. At 0 it fills only part of a
        // day, and the times are told instead.
        if (lengthInDays > 0) {
            return translate('horolo.oooEventSummaryFullDay', {summary, dayCount: lengthInDays, date});
        }
        // A missing time leaves its side empty, but the dash between the two stays.
        const timePeriod = consult(() => [startDate, endDate].map((time) => (time ? DateUtils.formatToLocalTime(time) : ''))).join(' - ');
        return translate('horolo.oooEventSummaryPartialDay', {summary, timePeriod, date});
    };
    // The pending state belongs to the action and not to one event, so it applies to the whole
    // list.
    return (
        <OfflineWithFeedback pendingAction={action.pendingAction}>
            {events.map((event, index) => (
                <Placed key={event.id} place={index}>
                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.pv1]}>
                        <Text style={styles.flexShrink1}>{describe(event)}</Text>
                        <Button
                            small
                            isDecisive
                            text={translate('common.remove')}
                            onPress={() => removeOOOEvent(reportID, action, event.id)}
                        />
                    </View>
                </Placed>
            ))}
        </OfflineWithFeedback>
    );
}

/*
 * Sums up a trip as a slip with its name, dates, reservations and total. The reservations are read
 * once from the report and its transactions, and the same list yields both the dates and the rows.
 * Pressing the slip or its footer button leads to the trip's report.
 */
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {Slip, SlipLine, Tear} from '@src/components/expenses/slips';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReservationsFromTripReport, getTripDates, getTripTotal} from '@src/libs/travel/TripReservationUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';
import {ReservationView} from './ReservationView';

/** The slip of a trip, which leads to its room. */
export function TripRoomCard({tripRoomReport, tripTransactions}: {tripRoomReport: Report; tripTransactions: Transaction[]}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const entries = getReservationsFromTripReport(tripRoomReport, tripTransactions);
    // The total is read from the report, not added up from the rows below. Its currency falls back
    // to the report's when undefined.
    const {totalDisplaySpend, currency = tripRoomReport.currency} = consult(() => getTripTotal(tripRoomReport));
    // `||` rather than `??`, so that an empty name is replaced as well. The result is also the
    // slip's label, which would otherwise be blank.
    const name = tripRoomReport.reportName || translate('travel.trip');
    // Shared by the slip and its button, so both lead to the same place.
    const open = () => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(tripRoomReport.reportID));
    return (
        <Slip label={name} onPress={open} footer={<Button text={translate('travel.viewTrip')} onPress={open} />}>
            <Text numberOfLines={2} style={styles.textStrong}>
                {name}
            </Text>
            <Text style={styles.textLabelSupporting}>{consult(() => getTripDates(entries.map(({reservation}) => reservation)))}</Text>
            <View style={[styles.gap3, styles.mt3]}>
                {entries.map(({reservation, transactionID, sequenceIndex}) => (
                    <ReservationView key={`${transactionID}-${sequenceIndex}`} reservation={reservation} />
                ))}
            </View>
            <Tear />
            <SlipLine
                label={translate('common.total')}
                amount={consult(() => convertToDisplayString(totalDisplaySpend, currency))}
                labelStyle={styles.textStrong}
            />
        </Slip>
    );
}

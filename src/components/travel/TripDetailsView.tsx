/*
 * Lists a trip's bookings, grouped as `getPNRReservationDataFromTripReport` returns them, with a
 * fare line for a group, a pressable row for each reservation and the trip's total at the end. The
 * report and its transactions go in together, and the groups that come out drive the whole layout.
 * Each row carries the transaction and the index that the details route needs to find the same
 * reservation again.
 */
import {icons} from '@src/assets/icons';
import {Hoverable} from '@src/components/controls/Hoverable';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {SlipLine, Tear} from '@src/components/expenses/slips';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useTripTransactions} from '@src/hooks/travel/useTripTransactions';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    getPNRReservationDataFromTripReport,
    getReservationTitle,
    getTripReservationCode,
    getTripTotal,
} from '@src/libs/travel/TripReservationUtils';
import type {ReservationEntry} from '@src/libs/travel/TripReservationUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {ReservationView} from './ReservationView';

/**
 * A reservation that opens its own details when pressed. The route takes the report, the
 * transaction and the index together, because one transaction may hold several reservations. The
 * row is announced by the reservation's title, the same text that `ReservationView` shows inside
 * it.
 */
function ReservationLink({entry: {reservation, transactionID, sequenceIndex}, reportID}: {entry: ReservationEntry; reportID: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const row = [
        styles.flexRow,
        styles.alignItemsCenter,
        styles.justifyContentBetween,
        styles.gap2,
        styles.p2,
        styles.mhn2,
        styles.borderRadiusComponentNormal,
    ];
    return (
        <Hoverable>
            {(isHovered) => (
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={getReservationTitle(reservation, translate('common.conjunctionTo'))}
                    style={[row, isHovered && {backgroundColor: theme.hoverComponentBG}]}
                    onPress={() => Navigation.navigate(ROUTES.TRAVEL_TRIP_DETAILS.getRoute(reportID, transactionID, sequenceIndex))}
                >
                    <ReservationView reservation={reservation} />
                    <Icon src={icons['chevron-right']} small fill={theme.icon} />
                </PressableWithoutFeedback>
            )}
        </Hoverable>
    );
}

/** The bookings of a trip with their fares, at the head of its room. */
export function TripDetailsView({tripRoomReport}: {tripRoomReport: Report}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {reportID} = tripRoomReport;
    const bookings = getPNRReservationDataFromTripReport(tripRoomReport, useTripTransactions(reportID));
    // The report's own currency steps in when the total comes with none. A destructuring default
    // applies to undefined alone, so a null or an empty string would pass through unchanged.
    const {totalDisplaySpend, currency = tripRoomReport.currency} = consult(() => getTripTotal(tripRoomReport));
    // Without bookings the whole slip is left out, total included. The return has to stay below
    // the hooks, which must run in the same order on every render.
    if (bookings.length === 0) {
        return null;
    }
    return (
        <View testID="TripDetailsView" style={[styles.slip, styles.w100]}>
            <Text role="heading" aria-level={3} style={styles.textStrong}>
                {translate('travel.tripSummary')}
            </Text>
            {bookings.map(({pnrID, reservations, totalFareAmount, currency: fareCurrency}) => {
                // The first reservation names the whole group on its fare line. The company's long
                // name wins, then the vendor, then nothing: with no company and the vendor "Acme",
                // the label is the reservation code followed by "Acme". A group that has no
                // reservation or no fare currency gets no fare line, yet the reservations it does
                // have are still listed below.
                const first = reservations[0]?.reservation;
                return (
                    <View key={pnrID} style={styles.mt3}>
                        {!!first && !!fareCurrency && (
                            <SlipLine
                                label={`${getTripReservationCode(first)}${first.company?.longName ?? first.vendor ?? ''}`}
                                amount={consult(() => convertToDisplayString(totalFareAmount, fareCurrency))}
                                labelStyle={styles.textLabelSupporting}
                            />
                        )}
                        {reservations.map((entry) => (
                            <ReservationLink key={`${entry.transactionID}-${entry.sequenceIndex}`} entry={entry} reportID={reportID} />
                        ))}
                    </View>
                );
            })}
            <Tear />
            <SlipLine
                label={translate('common.total')}
                amount={consult(() => convertToDisplayString(totalDisplaySpend, currency))}
                labelStyle={styles.textStrong}
            />
        </View>
    );
}

/*
 * Shows one reservation of a trip, picked by its sequence index from the trip's report and
 * transaction. The reservation found there feeds the title, the layover line and the detail rows,
 * and the one before it is needed only for the layover. Until a reservation is found, the page
 * shows a loading indicator or a not-found page instead. The trip's owner also gets footer buttons
 * that lead to the travel site.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {openTravelDeckLink} from '@src/libs/actions/travel';
import type {PageProps} from '@src/libs/Navigation/types';
import {accountIDSelector} from '@src/libs/store/selectors/account';
import {getLayoverMinutes, getReservationRows} from '@src/libs/travel/getReservationRows';
import {getReservationDetailsFromSequence, getReservationsFromTripReport, getReservationTitle} from '@src/libs/travel/TripReservationUtils';
import {TravelPane} from './TravelPane';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** One flight, stay, car or train of a trip. */
export default function TripDetailsPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML, numberFormat} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    // All three come from the route and may be missing. An absent ID gives an undefined key below
    // rather than a key that ends in "undefined".
    const {reportID, transactionID, sequenceIndex} = route.params ?? {};
    const [report, {status}] = useLodex(reportID ? `${REPORT}${reportID}` : undefined);
    const [transaction] = useLodex(transactionID ? `${TRANSACTION}${transactionID}` : undefined);
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const [accountID] = useLodex(LODEXKEYS.SESSION, {selector: accountIDSelector});
    const isArchived = useReportIsArchived(reportID);
    // The transaction is passed as a list of one, or as an empty list while it is absent, so the
    // helper can still look at the report alone.
    const entries = getReservationsFromTripReport(report, transaction ? [transaction] : []);
    // The route carries the index as text, hence the conversion; a missing index becomes NaN.
    const {reservation, prevReservation} = getReservationDetailsFromSequence(entries, Number(sequenceIndex));
    if (!reservation) {
        // A missing reservation counts as not found only once nothing more is expected. While the
        // report is not loaded, or the app is still loading online, the indicator stays. Offline,
        // a loaded report without the reservation goes straight to the not-found page, since
        // waiting would bring nothing.
        return status !== 'loaded' || (isLoadingApp && !isOffline) ? <FullScreenLoadingIndicator /> : <NotFoundPage />;
    }

    // This and everything below relies on the return above, which guarantees a reservation; the
    // previous one may still be missing.
    const minutes = getLayoverMinutes(reservation, prevReservation);
    // A count of zero gives an empty array instead of a text, which flat() then removes, so no
    // "0h" or stray space is left behind.
    const inUnits = (count: number, unit: string) => (count ? numberFormat(count, {style: 'unit', unit, unitDisplay: 'narrow'}) : []);
    // 135 minutes give 2 hours and 15 minutes, in English "2h 15m". 120 minutes give just "2h",
    // and 0 minutes give an empty text, which hides the layover line altogether.
    const layover = [inUnits(Math.floor(minutes / 60), 'hour'), inUnits(minutes % 60, 'minute')].flat().join(' ');
    // Both footer buttons share this. The trip's report ID is always sent along, and place adds
    // what differs: nothing for changing the trip, the support flag for getting help. They are
    // disabled offline because they open a website.
    const siteButton = (text: string, place: Parameters<typeof openTravelDeckLink>[1]) => (
        <Button
            large
            icon={icons['new-window']}
            text={text}
            isDisabled={isOffline}
            onPress={() => void openTravelDeckLink(report?.policyID, {tripID: reportID, ...place})}
        />
    );
    // Whoever has left the company keeps the itinerary, but books nothing for it any more
    const footer = report?.tripData && report.ownerAccountID === accountID && !isArchived && (
        <View style={styles.gap3}>
            {siteButton(translate('travel.modifyTrip'), {})}
            {siteButton(translate('travel.tripSupport'), {support: 'true'})}
        </View>
    );
    return (
        <TravelPane testID="TripDetailsPage" title={translate('travel.tripDetails')} footer={footer}>
            <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                {getReservationTitle(reservation, translate('common.conjunctionTo'))}
            </Text>
            {!!layover && <RenderHTML html={translateHTML('travel.flightDetails.layover', {layover})} />}
            <View style={styles.mhn5}>
                {consult(() => getReservationRows(reservation)).map(({label, value, note, isCopyable}) => (
                    <MenuItemWithTopDescription
                        key={label}
                        description={translate(label)}
                        title={value}
                        furtherDetails={note}
                        numberOfLinesTitle={0}
                        copyable={isCopyable}
                        interactive={false}
                    />
                ))}
            </View>
        </TravelPane>
    );
}

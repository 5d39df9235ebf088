/*
 * Builds the landing page of travel inside TravelPane: a card on top, then either two feature
 * lines with a demo link or a heading with one row per trip. The trips come from useOwnTrips,
 * while the error text comes from the stored provisioning state, so the two parts update
 * independently of each other. Pressing a trip opens the report of its room.
 */
import {LottieAnimations} from '@src/assets/animations';
import {icons} from '@src/assets/icons';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {EmptyStateCard} from '@src/components/feedback/EmptyStateComponent';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {MenuItem} from '@src/components/lists/MenuItem';
import {BookTravelButton} from '@src/components/travel/BookTravelButton';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useOwnTrips} from '@src/hooks/travel/useOwnTrips';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getTripDates} from '@src/libs/travel/TripReservationUtils';
import {TravelPane} from './TravelPane';

/** What travel offers, the user's trips with the latest first, and the way to book one. */
export default function MyTripsPage() {
    const styles = useThemeStyles();
    const {translate, wordSpace} = useLocalize();
    const consult = useRule();
    // Only the errors of this state are read here. It can be undefined, hence the optional
    // chaining in the footer.
    const [provisioning] = useLodex(LODEXKEYS.TRAVEL_PROVISIONING);
    // The length picks one of two layouts. With 0 trips the feature lines and the demo link appear
    // and the map below adds nothing; with 2 trips there is a heading and two rows. The rows are
    // keyed by the report ID of the room, so two trips must not share a room. Nothing is sorted on
    // this page: the order on screen is the order the hook returns.
    const trips = useOwnTrips();
    // TravelPane places this outside its scroll view, so the error and the button stay in view
    // however long the list of trips grows.
    const footer = (
        <View style={styles.gap3}>
            <FormHelpMessage isAnswer message={getLatestErrorMessage(provisioning?.errors)} />
            <BookTravelButton large />
        </View>
    );
    // The card is shown whether or not there are trips. In the demo sentence the gap after the
    // link comes from wordSpace alone, because trimStart removes any blank that the translated
    // text begins with; without it the gap could be doubled.
    return (
        <TravelPane testID="MyTripsPage" title={translate('travel.header')} footer={footer}>
            <EmptyStateCard
                headerMedia={LottieAnimations.TripsEmptyState}
                title={translate('travel.title')}
                subtitle={translate('travel.subtitle')}
                shouldStyleAsCard={false}
            />
            <View style={styles.mhn5}>
                {trips.length === 0 ? (
                    <>
                        <MenuItem
                            icon={icons.receipt}
                            title={translate('travel.features.saveMoney')}
                            interactive={false}
                            shouldShowBasicTitle
                        />
                        <MenuItem icon={icons.bell} title={translate('travel.features.alerts')} interactive={false} shouldShowBasicTitle />
                        <Text style={[styles.textSupporting, styles.ph5, styles.pt3]}>
                            <TextLink href={CONST.BOOK_TRAVEL_DEMO_URL}>{translate('travel.bookADemo')}</TextLink>
                            {wordSpace}
                            {translate('travel.toLearnMore').trimStart()}
                        </Text>
                    </>
                ) : (
                    <Text role="heading" aria-level={2} style={[styles.textLabelSupporting, styles.ph5, styles.pb1]}>
                        {translate('travel.trips')}
                    </Text>
                )}
                {trips.map(({room, reservations}) => (
                    <MenuItem
                        key={room.reportID}
                        icon={icons.luggage}
                        title={room.reportName}
                        description={consult(() => getTripDates(reservations))}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(room.reportID))}
                    />
                ))}
            </View>
        </TravelPane>
    );
}

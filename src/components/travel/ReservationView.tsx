/*
 * Draws one reservation as a tile with an icon beside two lines of text: the title, and below it
 * the kind of booking with its start time. It neither navigates nor reacts to presses, so the
 * trip's card and its details can both use it and add their own behaviour around it.
 */
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {formatTicketTime, getReservationTitle, getTripReservationIcon} from '@src/libs/travel/TripReservationUtils';
import {variables} from '@src/styles';
import type {Reservation} from '@src/types/lodex/travel/Reservation';

/** One flight, stay, car or train: what, and from when. */
export function ReservationView({reservation}: {reservation: Reservation}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // Flights and trains may take two lines for their title, other kinds are cut after one.
    const isRide = reservation.type === CONST.RESERVATION_TYPE.FLIGHT || reservation.type === CONST.RESERVATION_TYPE.TRAIN;
    const side = variables.avatarSizeNormal;
    // One side serves as width and height, which keeps the tile square; the style that forbids
    // shrinking keeps it so beside a long title.
    const tile = {width: side, height: side, backgroundColor: theme.activeComponentBG};
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.flexShrink1]}>
            <View
                style={[styles.alignItemsCenter, styles.justifyContentCenter, styles.flexShrink0, styles.borderRadiusComponentNormal, tile]}
            >
                <Icon src={getTripReservationIcon(reservation.type)} fill={theme.icon} />
            </View>
            <View style={[styles.flexShrink1, {minWidth: 0}]}>
                <Text numberOfLines={isRide ? 2 : 1}>{getReservationTitle(reservation, translate('common.conjunctionTo'))}</Text>
                <Text style={styles.textLabelSupporting}>
                    {[translate(`travel.${reservation.type}`), consult(() => formatTicketTime(reservation.start.date))]
                        .filter(Boolean)
                        .join(' • ')}
                </Text>
            </View>
        </View>
    );
}

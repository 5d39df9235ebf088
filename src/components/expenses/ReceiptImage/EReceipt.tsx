/*
 * Lays out one expense as a paper-like slip, from its own record and not from a picture. The
 * details come out of one reading of the transaction, and the parts that may be missing (trip
 * icon, card, stops, day rates) are left out of the slip when there is nothing to show. The trip
 * icon and the rates are taken from the transaction as passed in, while merchant, date, card,
 * stops and amount come from the copy that may have had its edits taken off. It keeps no state, so
 * a changed transaction simply draws a new slip.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {formatMerchant, getTransactionDetails, getSortedWaypoints, hasEReceipt, NO_EDITS} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {getTripEReceiptIcon} from '@src/libs/travel/TripReservationUtils/display';
import {variables} from '@src/styles';
import {FontUtils} from '@src/styles/FontUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** The slip that stands for a receipt where the expense's own record is the proof: a card charge, a drive, days of travel. */
export function EReceipt({transaction}: {transaction: Transaction}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // What a card has brought is guaranteed, and not what was typed over it
    const proven = hasEReceipt(transaction) ? {...transaction, ...NO_EDITS} : transaction;
    // The fallback to an empty object keeps the slip standing when no details come back: the
    // amount then counts as 0 and the other fields are undefined, which drops the card line.
    const {amount = 0, currency, merchant, created, cardName, waypoints} = consult(() => getTransactionDetails(proven)) ?? {};
    // A stop shows its name, or else its address, and one with neither vanishes because flatMap
    // flattens the empty array away. So {name: 'Depot', address: 'Quay'}, {address: 'Pier'} and {}
    // give two lines, Depot and Pier.
    const stops = getSortedWaypoints(waypoints).flatMap(({name, address}) => name || address || []);
    const tripIcon = getTripEReceiptIcon(transaction);
    // Shared by the date, the card, the stops and the rates, so that what was recorded reads like
    // print on a till slip.
    const mono = [styles.textLabel, FontUtils.fontFamily.platform.MONOSPACE];
    const paper = {maxWidth: variables.eReceiptBGHWidth, backgroundColor: theme.cardBG, borderRadius: variables.componentBorderRadiusCard};
    return (
        <View style={[styles.w100, styles.border, styles.p5, styles.gap3, paper]}>
            {!!tripIcon && (
                <View style={styles.alignItemsCenter}>
                    <Icon src={tripIcon} fill={theme.icon} />
                </View>
            )}
            <Text numberOfLines={2} textAlign="center" style={styles.textStrong}>
                {consult(() => formatMerchant(merchant))}
            </Text>
            <View>
                <Text style={styles.textLabelSupporting}>{translate('eReceipt.transactionDate')}</Text>
                <Text style={mono}>{created}</Text>
            </View>
            {!!cardName && <Text style={mono}>{cardName}</Text>}
            {stops.length > 0 && <Text style={mono}>{stops.join('\n')}</Text>}
            {transaction.comment?.customUnit?.subRates?.map(({id, name, quantity, rate}) => (
                <Text key={id} style={mono}>{`${quantity} × ${name}, ${consult(() => convertToDisplayString(rate, currency))}`}</Text>
            ))}
            <View style={[styles.pt3, {borderTop: `1px dashed ${theme.borderStrong}`}]}>
                <Text textAlign="center" style={styles.textHeadlineH1}>
                    {consult(() => convertToDisplayString(amount, currency))}
                </Text>
            </View>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap1]}>
                <Icon src={icons.checkmark} small fill={theme.iconSuccessFill} />
                <Text style={styles.textLabelSupporting}>{translate('eReceipt.guaranteed')}</Text>
            </View>
        </View>
    );
}

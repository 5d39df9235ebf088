/*
 * Lists the user's active cards in the wallet, each wrapped so that its pending state and errors
 * show on its own row. AssignedCardsSection filters and orders the stored cards, and CardRow then
 * picks one of two layouts by asking isTallivoCard, the same test that decides the order. Cards
 * from other banks lead to a search of their transactions, while Tallivo cards open their own
 * detail page.
 */
import {icons} from '@src/assets/icons';
import {CardFeedIcon} from '@src/components/cards/CardFeedIcon';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {MenuItem} from '@src/components/lists/MenuItem';
import {MenuRow} from '@src/components/lists/MenuRow';
import {Section} from '@src/components/screen/Section';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {clearDeletePaymentMethodError} from '@src/libs/actions/payments/PaymentMethodActions';
import {
    getBankName,
    getDomainFeedLabel,
    isActiveCard,
    isCardConnectionBroken,
    isCardExcludedFromFilters,
    isTallivoCard,
    maskCardNumber,
} from '@src/libs/cards/CardUtils';
import {getCardCurrency} from '@src/libs/cards/tallivoCard';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {buildCannedSearchQuery} from '@src/libs/search/SearchQueryUtils';
import {variables} from '@src/styles';
import type {Card} from '@src/types/lodex/cards/Card';

function CardRow({card}: {card: Card}) {
    const {cardID, bank, cardName, domainName, lastFourPAN, availableSpend, nameValuePairs} = card;
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const face = <CardFeedIcon feed={bank} />;
    // Either the label with the last four digits or false. It is false when the digits are missing
    // or empty, and also for cards that isCardExcludedFromFilters picks out.
    const ending = !!lastFourPAN && !isCardExcludedFromFilters(card) && `${translate('paymentMethodList.accountLastFour')} ${lastFourPAN}`;
    // Drops empty parts before joining, so no stray dot appears. A start of 'Virtual' and an
    // ending of 'Ending 1234' give 'Virtual · Ending 1234'; with a false ending only 'Virtual' is
    // left, and with an empty start only the ending.
    const describe = (start: string) => [start, ending].filter(Boolean).join(' · ');

    if (!isTallivoCard(card)) {
        // The search takes its card ID as text, hence the conversion; the query limits the results
        // to this one card.
        const query = buildCannedSearchQuery({cardID: String(cardID)});
        const onSelected = () => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query}));
        // The title falls back from the card's custom title to its masked name and then to the
        // bank's name. Because || is used, an empty string also moves on to the next choice.
        return (
            <MenuRow
                name={bank}
                picture={face}
                title={nameValuePairs?.cardTitle || maskCardNumber(cardName, bank) || getBankName(bank)}
                description={describe(consult(() => getDomainFeedLabel(domainName)))}
                error={isCardConnectionBroken(card) ? translate('workspace.moreFeatures.companyCards.bankConnectionError') : undefined}
                menuItems={[{text: translate('workspace.common.viewTransactions'), icon: icons.receipt, onSelected}]}
            />
        );
    }
    // From here on the card is a Tallivo card. The remaining limit is left out only when
    // availableSpend is undefined, so a limit of 0 is still shown, in the card's own currency.
    return (
        <MenuItem
            leftComponent={face}
            title={nameValuePairs?.cardTitle || translate('walletPage.tallivoCard')}
            wrapperStyle={{minHeight: variables.optionRowHeight}}
            description={describe(
                translate(nameValuePairs?.isVirtual ? 'workspace.tallivoCard.virtual' : 'workspace.tallivoCard.physical'),
            )}
            rightComponent={
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                    {availableSpend !== undefined && (
                        <View style={styles.alignItemsEnd}>
                            <Text style={styles.textStrong}>
                                {consult(() => convertToDisplayString(availableSpend, getCardCurrency(card)))}
                            </Text>
                            <Text style={styles.textLabelSupporting}>{translate('workspace.tallivoCard.remainingLimit')}</Text>
                        </View>
                    )}
                    <Icon src={icons['chevron-right']} small fill={theme.icon} />
                </View>
            }
            onPress={() => Navigation.navigate(ROUTES.SETTINGS_WALLET_DOMAIN_CARD.getRoute(String(cardID)))}
        />
    );
}

/** The cards that the user holds: those of the company's own programme first. */
export function AssignedCardsSection() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [cardList] = useLodex(LODEXKEYS.CARD_LIST);
    // Subtracting the flags puts Tallivo cards first: for a = other and b = Tallivo the result is
    // 1 - 0 = 1, so b goes before a. Two cards of the same kind give 0 and keep their order, since
    // the sort is stable. toSorted returns a new array.
    const cards = Object.values(cardList ?? {})
        .filter(isActiveCard)
        .toSorted((a, b) => Number(isTallivoCard(b)) - Number(isTallivoCard(a)));
    // Without active cards the whole section disappears, heading included.
    if (cards.length === 0) {
        return null;
    }
    return (
        <Section hasLine title={translate('walletPage.assignedCards')} subtitle={translate('walletPage.assignedCardsDescription')}>
            {cards.map((card) => (
                <OfflineWithFeedback
                    key={card.cardID}
                    pendingAction={card.pendingAction}
                    errors={card.errors}
                    errorRowStyles={[styles.ph5, styles.pb2]}
                    onClose={() => clearDeletePaymentMethodError(LODEXKEYS.CARD_LIST, card.cardID)}
                >
                    <CardRow card={card} />
                </OfflineWithFeedback>
            ))}
        </Section>
    );
}

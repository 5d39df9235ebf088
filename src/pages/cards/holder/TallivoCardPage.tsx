/*
 * Shows one card with a preview, then either a warning or its spending details and actions, and at
 * the foot a button for what the card needs next. The fraud mark decides first: a domain lock
 * leaves just a notice, a suspected charge swaps the details for a banner and a button to the
 * support chat, and other cards get UsableCard. For those, the state settles whether the button
 * leads to personal details, to activation, or is left out.
 */
import {Str} from '@commonkit/str';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingRow} from '@src/components/lists/SettingRow';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import {awaitsShippingDetails} from '@src/libs/cards/cardHolder';
import {getCardCurrency, getTallivoCardName, maskLastFour} from '@src/libs/cards/tallivoCard';
import {convertToDisplayString, convertToShortDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import type {Card} from '@src/types/lodex/cards/Card';
import {CardPreview} from '../CardPreview';
import {ViewTransactionsItem} from '../ViewTransactionsItem';
import {HolderPane} from './HolderPane';
import {useOwnCard} from './useOwnCard';
import {VirtualCardSection} from './VirtualCardSection';

const {STATE, FRAUD_TYPES, LIMIT_TYPES} = CONST.TALLIVO_CARD;

/**
 * Holds the stem to which UsableCard adds .name and .title. A new limit type needs an entry here
 * and both texts, or the translation key would start with undefined.
 */
const LIMIT_TEXTS = {
    [LIMIT_TYPES.SMART]: 'cardPage.pacewiseLimit',
    [LIMIT_TYPES.MONTHLY]: 'cardPage.monthlyLimit',
    [LIMIT_TYPES.FIXED]: 'cardPage.fixedLimit',
} as const;

/**
 * The title takes the strong style only when a description follows it; alone, it stays plain.
 */
function RedDotCardSection({title, description}: {title: string; description?: string}) {
    const styles = useThemeStyles();
    return (
        <View role="alert" style={[styles.flexRow, styles.gap3, styles.ph5, styles.pb4]}>
            <View style={[styles.dotIndicator, styles.dotIndicatorDanger, styles.mt1]} />
            <View style={[styles.flex1, styles.gap1]}>
                <Text style={!!description && styles.textStrong}>{title}</Text>
                {!!description && <Text style={styles.textLabelSupporting}>{description}</Text>}
            </View>
        </View>
    );
}

/**
 * Drawn only for a card that is neither locked nor suspect. A virtual card gets VirtualCardSection
 * and the fraud entry, a physical one its number row and, unless it awaits shipping details, the
 * lost-or-damaged entry.
 */
function UsableCard({card, isFromDomain}: {card: Card; isFromDomain: boolean}) {
    const {translate} = useLocalize();
    const consult = useRule();
    // The defaults apply to undefined alone: a card without nameValuePairs is drawn as a physical
    // one with a smart limit and no limit amount.
    const {cardID, state, nameValuePairs: {limitType = LIMIT_TYPES.SMART, unapprovedExpenseLimit, isVirtual, isTravelCard} = {}} = card;
    const currency = getCardCurrency(card);
    // Any state but these two counts as arrived, an undefined one included. Before that, a
    // physical card's row says it is not activated instead of giving its last digits, and the link
    // to the transactions is left out. Only NOT_ACTIVATED adds the delivery hint.
    const hasArrived = state !== STATE.STATE_NOT_ISSUED && state !== STATE.NOT_ACTIVATED;
    // Both routes take the same cardID; the choice keeps the holder on the side, domain or wallet,
    // from which the card was opened.
    const fraudRoute = isFromDomain ? ROUTES.SETTINGS_DOMAIN_CARD_REPORT_FRAUD : ROUTES.SETTINGS_REPORT_FRAUD;
    return (
        <>
            <SettingRow
                label={translate('cardPage.availableSpend')}
                value={consult(() => convertToDisplayString(card.availableSpend, currency))}
            />
            <SettingRow
                label={translate(`${LIMIT_TEXTS[limitType]}.name`)}
                value={translate(`${LIMIT_TEXTS[limitType]}.title`, {
                    formattedLimit: consult(() => convertToShortDisplayString(unapprovedExpenseLimit, currency)),
                })}
                numberOfLinesTitle={4}
            />
            {isVirtual ? (
                <VirtualCardSection card={card} isFromDomain={isFromDomain} />
            ) : (
                <SettingRow
                    label={translate('cardPage.physicalCardNumber')}
                    value={hasArrived ? maskLastFour(card.lastFourPAN) : translate('cardTransactions.notActivated')}
                    hintText={state === STATE.NOT_ACTIVATED ? translate('getPhysicalCard.estimatedDeliveryMessage') : undefined}
                />
            )}
            {hasArrived && <ViewTransactionsItem cardID={cardID} />}
            {isVirtual && (
                <MenuItem
                    title={translate(isTravelCard ? 'cardPage.reportTravelFraud' : 'cardPage.reportFraud')}
                    icon={icons.flag}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(fraudRoute.getRoute(cardID))}
                />
            )}
            {!isVirtual && !awaitsShippingDetails(card) && (
                <MenuItem
                    title={translate('reportCardLostOrDamaged.screenTitle')}
                    icon={icons.flag}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(ROUTES.SETTINGS_WALLET_REPORT_CARD_LOST_OR_DAMAGED.getRoute(cardID))}
                />
            )}
        </>
    );
}

/** What a card waits for from its holder, if anything. */
function getNextStep({cardID, state, fraud}: Card) {
    // Fraud is tested before state, so a suspect card that is also NOT_ACTIVATED leads to the chat
    // and not to activation.
    if (fraud === FRAUD_TYPES.INDIVIDUAL) {
        // The question about the charge stands in the support chat
        return {text: 'cardPage.reviewTransaction', onPress: () => navigateToValetorChat(true)} as const;
    }
    if (state === STATE.STATE_NOT_ISSUED) {
        return {text: 'cardPage.getPhysicalCard', onPress: () => Navigation.navigate(ROUTES.MISSING_PERSONAL_DETAILS)} as const;
    }
    const route = ROUTES.SETTINGS_WALLET_CARD_ACTIVATE.getRoute(cardID);
    // A state that is neither of the two gives undefined, and the page then draws no footer.
    return state === STATE.NOT_ACTIVATED
        ? ({text: 'activateCardPage.activatePhysicalCard', onPress: () => Navigation.navigate(route)} as const)
        : undefined;
}

/** One of the user's own cards. */
export default function TallivoCardPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const {card, isLoading, isFromDomain} = useOwnCard(route);
    const [details] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const [session] = useLodex(LODEXKEYS.SESSION);
    // Both legal names are needed for the joined name. With just one of them, or while there are
    // no details, the preview gets the session's email passed through formatPhoneNumber.
    const holder =
        details?.legalFirstName && details.legalLastName
            ? Str.joinNames(details.legalFirstName, details.legalLastName)
            : formatPhoneNumber(session?.email);
    const isLocked = card?.fraud === FRAUD_TYPES.DOMAIN;
    const isSuspect = card?.fraud === FRAUD_TYPES.INDIVIDUAL;
    // A locked card gets no next step, so one that is locked while NOT_ACTIVATED offers no
    // activation button. A suspect card does go through getNextStep and so keeps its way to the
    // chat.
    const next = card && !isLocked ? getNextStep(card) : undefined;
    // The title is empty as long as there is no card to name. Back closes the flow for a card
    // opened from a domain, and otherwise goes to the wallet.
    return (
        <HolderPane
            testID="TallivoCardPage"
            title={card ? consult(() => getTallivoCardName(card)) : ''}
            isLoading={isLoading}
            isMissing={!card}
            onBack={() => (isFromDomain ? Navigation.closeRHPFlow() : Navigation.goBack(ROUTES.SETTINGS_WALLET))}
        >
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                <CardPreview holder={holder} />
                {isLocked && <RedDotCardSection title={translate('cardPage.cardLocked')} />}
                {isSuspect && (
                    <RedDotCardSection
                        title={translate('cardPage.suspiciousBannerTitle')}
                        description={translate('cardPage.suspiciousBannerDescription')}
                    />
                )}
                {!!card && !isLocked && !isSuspect && <UsableCard card={card} isFromDomain={isFromDomain} />}
            </ScrollView>
            {!!next && (
                <FixedFooter>
                    <Button large success text={translate(next.text)} onPress={next.onPress} />
                </FixedFooter>
            )}
        </HolderPane>
    );
}

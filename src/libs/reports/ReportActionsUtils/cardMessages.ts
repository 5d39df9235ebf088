/*
 * Words the entries that a chat shows about cards: alerts about a suspicious charge, and news that
 * a card was assigned, issued or still lacks an address. Both kinds read the action's payload with
 * fallbacks, so a missing field gives a vaguer sentence and not an exception. The messages about
 * issued cards are built as HTML first and reduced to plain text on request. Who is signed in,
 * read from the store at each call, decides on links, time zone and wording, so the same action
 * can read differently for two users.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {markup} from '@src/languages/Markup';
import {awaitsShippingDetails, lacksCardHolderDetails} from '@src/libs/cards/cardHolder';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {readDBTime} from '@src/libs/formats/databaseTime';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {translateLocal, translateLocalHTML} from '@src/libs/formats/Localize';
import {getDeviceTimezone} from '@src/libs/platform/device/deviceClock';
import {environmentURL} from '@src/libs/platform/Environment';
import {getCurrentUserAccountID, getDetailsOfAccount} from '@src/libs/reports/ReportUtils/store';
import {Parser} from '@src/libs/text/Parser';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Card} from '@src/types/lodex/cards/Card';
import type {PrivatePersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {formatDate} from '@src/libs/formats/formatDate';
import {getOriginalMessage, isActionOfType, isCardIssuedAction} from './types';

/** What entries about cards say. */

const {TYPE} = CONST.REPORT.ACTIONS;
const {STATE_DEACTIVATED, CLOSED, STATE_SUSPENDED} = CONST.TALLIVO_CARD.STATE;
/**
 * These states take away the link to a virtual card's page. The set holds numbers, so a state has
 * to be converted before it is looked up.
 */
const CARD_STATES_WITHOUT_PAGE = new Set<number>([STATE_DEACTIVATED, CLOSED, STATE_SUSPENDED]);
/**
 * Links put their own slash between address and route; one left at the end here would give two in
 * a row.
 */
const ownAddress = environmentURL.replace(/\/$/, '');

type FraudAlert = ReportAction<'ACTIONABLECARDFRAUDALERT'>;

function inOwnTimezone(datetime: string): Date {
    const {timezone = {}} = getDetailsOfAccount(getCurrentUserAccountID()) ?? {};
    // An automatic setting follows the device and ignores what was selected earlier. If neither
    // gives a zone, the time is read as the database wrote it, without conversion.
    const selected = timezone.automatic ? getDeviceTimezone() : timezone.selected;
    return selected ? DateUtils.getLocalDateFromDatetime(undefined, selected, datetime) : readDBTime(datetime);
}

function getActionableCardFraudAlertResolutionMessage(action: FraudAlert): string {
    // The payload may be absent, and then the number is empty and so are its last four characters.
    // Any resolution other than 'recognized' is worded as a deactivated card, so a new kind of
    // resolution needs its own case here.
    const {maskedCardNumber = '', resolution} = getOriginalMessage(action) ?? {};
    return translateLocal(
        resolution === 'recognized' ? 'cardPage.cardFraudAlert.clearedMessage' : 'cardPage.cardFraudAlert.deactivatedMessage',
        {
            cardLastFour: maskedCardNumber.slice(-4),
        },
    );
}

/**
 * A caller may pass its own conversion of times; the default looks up the user's zone on each
 * call.
 */
export function getActionableCardFraudAlertMessage(action: FraudAlert, getLocalDate: (datetime: string) => Date = inOwnTimezone): string {
    const {maskedCardNumber = '', triggerMerchant = '', triggerAmount = 0, currency, resolution} = getOriginalMessage(action) ?? {};
    // Once the alert is answered, the outcome replaces the question, and amount, merchant and date
    // are no longer mentioned.
    if (resolution) {
        return getActionableCardFraudAlertResolutionMessage(action);
    }
    // A date that ends in '3:07pm' becomes '3:07PM'. The pattern is tied to the end, so letters
    // within the month's name stay as they are. An action without a time gets an empty date
    // instead of a failed conversion.
    return translateLocal('cardPage.cardFraudAlert.alertMessage', {
        cardLastFour: maskedCardNumber.slice(-4),
        amount: convertToDisplayString(triggerAmount, currency),
        merchant: triggerMerchant,
        date: action.created
            ? formatDate(getLocalDate(action.created), 'MMM. d - h:mma').replaceAll(/[ap]m$/g, (half) => half.toUpperCase())
            : '',
    });
}

/** Whether a card can't be sent yet, since nobody knows where to. */
export function shouldShowAddMissingDetails(
    actionName: string | undefined,
    card: Pick<Card, 'state'> | undefined,
    details: PrivatePersonalDetails | undefined = Lodex.getCached(LODEXKEYS.PRIVATE_PERSONAL_DETAILS),
): boolean {
    // For any other kind of action the answer is no, whatever is missing. Passing `undefined` as
    // the details also falls back to the stored ones, which are those of the signed-in user, so
    // this suits the card's holder only.
    return actionName === TYPE.CARD_MISSING_ADDRESS && (awaitsShippingDetails(card) || lacksCardHolderDetails(details));
}

/**
 * The two cards are optional because the caller may not have them. Without its card a message is
 * still written, but loses its link or reports the details as missing.
 */
interface CardIssuedMessageOptions {
    reportAction: ReportAction;
    shouldRenderHTML?: boolean;
    policyID?: string;
    tallivoCard?: Card;
    companyCard?: Card;
}

/** Who got which card. */
export function getCardIssuedMessage({shouldRenderHTML = false, ...options}: CardIssuedMessageOptions): string {
    // The plain text is derived from the HTML, so a change of wording below reaches both forms.
    const html = getCardIssuedHTML(options);
    return shouldRenderHTML ? html : Parser.htmlToText(html);
}

function getCardIssuedHTML({reportAction, policyID = '-1', tallivoCard, companyCard}: CardIssuedMessageOptions): string {
    // Other actions give an empty string. The kinds that pass are handled one by one below, and
    // whatever remains at the end is worded by its shipping details.
    if (!isCardIssuedAction(reportAction)) {
        return '';
    }
    const {assigneeAccountID = CONST.DEFAULT_NUMBER_ID, cardID = CONST.DEFAULT_NUMBER_ID} = getOriginalMessage(reportAction) ?? {};
    const assignee = markup`<mention-user accountID="${assigneeAccountID}"/>`;
    const isAssignee = assigneeAccountID === getCurrentUserAccountID();
    // Without a page to go to, the same words appear as plain text, so the sentence never changes
    // with the link.
    const link = (route: string, text: string, isLinked: boolean) =>
        isLinked ? markup`<a href='${ownAddress}/${route}'>${text}</a>` : text;

    if (isActionOfType(reportAction, TYPE.CARD_ASSIGNED)) {
        const text = translateLocal('workspace.companyCards.companyCard');
        // The workspace's owner is told in their own chat too, where the card's charges never come
        const chatOwnerID = Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT}${reportAction.reportID}`)?.ownerAccountID ?? assigneeAccountID;
        // If the report isn't in the store, the assignee is taken as the chat's owner and the
        // ordinary wording is used. The wallet is linked only for the assignee, and only once the
        // company card is known.
        return translateLocalHTML(
            `workspace.companyCards.${chatOwnerID === assigneeAccountID ? 'assignedCard' : 'assignedCardElsewhere'}`,
            {
                assignee,
                link: link(ROUTES.SETTINGS_WALLET, text, isAssignee && !!companyCard),
            },
        );
    }
    if (isActionOfType(reportAction, TYPE.CARD_ISSUED_VIRTUAL)) {
        // An admin is led to the card within the workspace, everybody else to the card in their
        // own settings.
        const route = isPolicyAdmin(getPolicy(policyID))
            ? ROUTES.TALLIVO_CARD_DETAILS.getRoute(policyID, String(cardID))
            : ROUTES.SETTINGS_DOMAIN_CARD_DETAIL.getRoute(String(cardID));
        // An unknown card gets no link. A card without a state does: `Number(undefined)` is NaN,
        // which is not in the set.
        const hasPage = !!tallivoCard && !CARD_STATES_WITHOUT_PAGE.has(Number(tallivoCard.state));
        return translateLocalHTML('workspace.tallivoCard.issuedCardVirtual', {
            assignee,
            link: link(route, translateLocal('cardPage.tallivoCard'), hasPage),
        });
    }
    if (isActionOfType(reportAction, TYPE.CARD_ISSUED)) {
        return translateLocalHTML('workspace.tallivoCard.issuedCard', {assignee});
    }
    // Nobody else knows the holder's details, but an admin sees whether the card has left
    const isMissing = isAssignee
        ? shouldShowAddMissingDetails(reportAction.actionName, tallivoCard)
        : !tallivoCard || awaitsShippingDetails(tallivoCard);
    // To others a card that isn't loaded counts as one still lacking its details. For the assignee
    // it depends on the action's kind as well as on the card and their personal details.
    return translateLocalHTML(
        isMissing ? 'workspace.tallivoCard.issuedCardNoShippingDetails' : 'workspace.tallivoCard.addedShippingDetails',
        {
            assignee,
        },
    );
}

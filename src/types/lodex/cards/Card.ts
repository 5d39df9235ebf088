import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {Errors, OfflineFeedback} from '../OfflineFeedback';

export type CardState = ValueOf<typeof CONST.TALLIVO_CARD.STATE>;
export type CardLimitType = ValueOf<typeof CONST.TALLIVO_CARD.LIMIT_TYPES>;
/** Where an accounting service books what a card paid, and the workspace that chose it. */
type CardExportAccounts = Partial<
    Record<ValueOf<typeof CONST.COMPANY_CARDS.EXPORT_CARD_TYPES> | ValueOf<typeof CONST.COMPANY_CARDS.EXPORT_CARD_POLICY_TYPES>, string>
>;

export type CardNameValuePairs = CardExportAccounts &
    Pick<OfflineFeedback, 'pendingFields' | 'errorFields'> & {
        /** The name that an admin gave the card. */
        cardTitle?: string;
        /** The card's limit, in minor units. */
        unapprovedExpenseLimit?: number;
        limitType?: CardLimitType;
        isVirtual?: boolean;
        /** For travel alone. */
        isTravelCard?: boolean;
        issuedBy?: number | string;
        feedCountry?: string;
    };

/** A card of the company's own programme, or one that a bank's feed brings. */
export interface Card extends OfflineFeedback {
    cardID: number;
    /** The holder. */
    accountID?: number;
    /** The feed that the card comes from. */
    bank: string;
    /** The domain or workspace account that the card belongs to. */
    fundID?: number | string;
    domainName?: string;
    /** As the feed calls it. */
    cardName?: string;
    lastFourPAN?: string;
    state: CardState;
    fraud?: ValueOf<typeof CONST.TALLIVO_CARD.FRAUD_TYPES>;
    /** In minor units. */
    availableSpend?: number;
    /** In minor units; may arrive negative. */
    unapprovedSpend?: number;
    nameValuePairs?: CardNameValuePairs;
    isLoading?: boolean;

    // The last import of a feed's card
    lastScrape?: string;
    /** 200 when it went well. */
    lastScrapeResult?: number;
    isLoadingLastUpdated?: boolean;
}

/** By card ID. */
export type CardList = Record<string, Card>;

/** The cards of one feed by card ID, and under `cardList` those it offers: masked number to encrypted number. */
export type WorkspaceCardsList = {cardList?: Record<string, string>} & {[cardID: string]: Card | Record<string, string> | undefined};

/** The settings of a programme of own cards. Amounts are in minor units. */
export interface TallivoCardSettings {
    paymentBankAccountID?: number;
    /** Null while settlement is daily. */
    monthlySettlementDate?: string | null;
    isMonthlySettlementAllowed?: boolean;
    /** The workspace that a domain's programme serves. */
    preferredPolicy?: string;
    domainName?: string;
    currentBalance?: number;
    remainingLimit?: number;
    earnedCashback?: number;
    isLoading?: boolean;
    errors?: Errors | null;
}

export interface TallivoCardBankAccountMetadata {
    isLoading?: boolean;
    isSuccess?: boolean;
    errors?: Errors | null;
}

/** How far the issuing of an own card has come. */
export interface IssueNewCard {
    /** The key of a card that a window which has gone began, and that goes on in place of this one. */
    goesOnAt?: `issueNewTallivoCard_${string}`;
    currentStep?: ValueOf<typeof CONST.TALLIVO_CARD.STEP> | null;
    data?: {
        assigneeEmail?: string;
        cardType?: ValueOf<typeof CONST.TALLIVO_CARD.CARD_TYPE>;
        limitType?: CardLimitType;
        /** In minor units. */
        limit?: number;
        cardTitle?: string;
        currency?: string;
        invitingMemberEmail?: string;
        invitingMemberAccountID?: number;
    };
    /** The step was opened from the confirmation. */
    isEditing?: boolean;
    isChangeAssigneeDisabled?: boolean;
    isLoading?: boolean;
    isSuccessful?: boolean;
    errors?: Errors | null;
}

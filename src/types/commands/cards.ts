import type {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import type {JSONText} from './texts';

/** When a feed's statements end. */
interface Statement {
    statementPeriodEnd?: string;
    statementPeriodEndDay?: number;
}

export interface NewCard {
    assigneeEmail?: string;
    limit?: number;
    limitType?: string;
    cardTitle?: string;
    feedCountry?: string;
    validateCode: string;
    domainAccountID: number;
    /** Where the sender wants to hear of a wrong code. */
    draftID?: string;
}

export interface CardCommands {
    [READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_PAGE]: {policyID: string};
    [READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_FEED]: {domainAccountID: number; policyID: string; feed: string};
    [READ_COMMANDS.OPEN_ASSIGN_FEED_CARD_PAGE]: {policyID: string; feed: string};
    [WRITE_COMMANDS.OPEN_POLICY_ADD_CARD_FEED_PAGE]: {policyID: string};
    [WRITE_COMMANDS.REQUEST_FEED_SETUP]: Statement & {policyID: string; feedType: string; feedDetails: string};
    [WRITE_COMMANDS.SET_COMPANY_CARD_FEED_NAME]: {
        policyID: string;
        domainAccountID: number;
        bankName: string;
        userDefinedName: string;
    };
    [WRITE_COMMANDS.SET_COMPANY_CARD_TRANSACTION_LIABILITY]: {policyID: string; bankName: string; liabilityType?: string};
    [WRITE_COMMANDS.SET_FEED_STATEMENT_PERIOD_END_DAY]: Statement & {policyID: string; bankName: string; domainAccountID: number};
    [WRITE_COMMANDS.DELETE_COMPANY_CARD_FEED]: {domainAccountID: number; policyID: string; bankName: string};

    [WRITE_COMMANDS.ASSIGN_COMPANY_CARD]: {
        policyID: string;
        bankName: string;
        encryptedCardNumber: string;
        cardName: string;
        email: string;
        startDate: string;
        reportActionID: string;
    };
    [WRITE_COMMANDS.UNASSIGN_COMPANY_CARD]: {cardID: number};
    [WRITE_COMMANDS.UPDATE_COMPANY_CARD]: {cardID: number};
    [WRITE_COMMANDS.UPDATE_COMPANY_CARD_NAME]: {cardID: number; cardName: string};
    [WRITE_COMMANDS.SET_CARD_EXPORT_ACCOUNT]: {cardID: number; exportAccountDetails: JSONText};

    [READ_COMMANDS.OPEN_POLICY_TALLIVO_CARDS_PAGE]: {policyID: string};
    [WRITE_COMMANDS.CONFIGURE_TALLIVO_CARDS_FOR_POLICY]: {policyID: string; bankAccountID: number};
    [WRITE_COMMANDS.CREATE_TALLIVO_CARD]: NewCard;
    [WRITE_COMMANDS.CREATE_ADMIN_ISSUED_VIRTUAL_CARD]: NewCard & {policyID: string};
    [WRITE_COMMANDS.UPDATE_TALLIVO_CARD_LIMIT]: {cardID: number; limit: number; isVirtualCard: boolean};
    [WRITE_COMMANDS.UPDATE_TALLIVO_CARD_TITLE]: {cardID: number; cardTitle: string};
    [WRITE_COMMANDS.UPDATE_TALLIVO_CARD_LIMIT_TYPE]: {cardID: number; limitType: string};
    [WRITE_COMMANDS.CARD_DEACTIVATE]: {cardID: number};
    [WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_FREQUENCY]: {workspaceAccountID: number; settlementFrequency: string};
    [WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_ACCOUNT]: {domainName: string; settlementBankAccountID: number};
    [WRITE_COMMANDS.REQUEST_TALLIVO_CARD_LIMIT_INCREASE]: {workspaceAccountID: number};
    [WRITE_COMMANDS.TOGGLE_CARD_CONTINUOUS_RECONCILIATION]: {
        workspaceAccountID: number;
        shouldUseContinuousReconciliation: boolean;
        tallivoCardContinuousReconciliationConnection?: string;
    };

    [SIDE_EFFECT_REQUEST_COMMANDS.REVEAL_TALLIVO_CARD_DETAILS]: {cardID: number; validateCode: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.ACTIVATE_PHYSICAL_TALLIVO_CARD]: {cardID: number; cardLastFourDigits: string};
    [WRITE_COMMANDS.REPORT_VIRTUAL_TALLIVO_CARD_FRAUD]: {cardID: number; validateCode: string};
    [WRITE_COMMANDS.REQUEST_REPLACEMENT_TALLIVO_CARD]: {cardID: number; reason: string; validateCode: string};
    [WRITE_COMMANDS.RESOLVE_FRAUD_ALERT]: {cardID: number; isFraud: boolean};
}

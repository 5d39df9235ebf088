import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {FormState} from '../Form';
import type {Errors, OfflineFeedback} from '../OfflineFeedback';

/** A feed's type, and whatever text tells it from others of that type. */
export type CompanyCardFeed = ValueOf<typeof CONST.COMPANY_CARD.FEED_BANK_NAME> | (string & {});
export type StatementPeriodEndDay = number | ValueOf<typeof CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE>;

export interface CompanyCardFeedData extends OfflineFeedback<'statementPeriodEndDay' | 'liabilityType'> {
    /** The workspace that shows a domain's feed. */
    preferredPolicy?: string;
    /** A day of the month, or the name of one of its last days. */
    statementPeriodEndDay?: StatementPeriodEndDay;
    /** Whether cardholders may delete what the feed brings. */
    liabilityType?: ValueOf<typeof CONST.COMPANY_CARDS.DELETE_TRANSACTIONS>;
    /** Asked for, and not yet delivered by the bank. */
    pending?: boolean;
    plaidAccessToken?: string;
    country?: string;
    /** Added by whoever reads another account's feed: never stored. */
    domainID?: number;
}

/** A direct connection to a bank. */
export interface DirectCardFeedData {
    /** The names of the cards it offers. */
    accountList?: string[];
    /** How long the sign-in at the bank holds, in seconds since 1970. */
    expiration?: number;
}

/** The feeds of one workspace or domain, by feed key. */
export interface CardFeeds {
    isLoading?: boolean;
    /** A new feed was refused. */
    errors?: Errors | null;
    settings?: {
        companyCards?: Record<string, CompanyCardFeedData>;
        companyCardNicknames?: Record<string, string>;
        oAuthAccountDetails?: Record<string, DirectCardFeedData>;
    };
}

/** How far the adding of a feed has come. */
export interface AddNewCompanyCardFeed {
    currentStep?: ValueOf<typeof CONST.COMPANY_CARDS.STEP> | null;
    isEditing?: boolean;
    /** The accounts of a bank login could not be imported. */
    errors?: Errors | null;
    data?: {
        selectedBank?: string | null;
        selectedCountry?: string | null;
        selectedFeedType?: ValueOf<typeof CONST.COMPANY_CARDS.FEED_TYPE> | null;
        bankName?: string;
        feedType?: CompanyCardFeed;
        feedDetails?: Record<string, string> | null;
        publicToken?: string | null;
        statementPeriodEnd?: ValueOf<typeof CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE> | 'CUSTOM_DAY_OF_MONTH' | null;
        statementPeriodEndDay?: number | null;
    };
}

/** How far the giving of a feed's card to a member has come. */
export interface AssignCard extends FormState {
    currentStep?: ValueOf<typeof CONST.COMPANY_CARD.STEP> | null;
    isEditing?: boolean;
    /** The command that this flow has sent last. */
    assignmentID?: string;
    /** By command, as the answer to one of an earlier flow may come late. */
    assignments?: Record<string, FormState & {isAssigning?: boolean; isAssigned?: boolean}>;
    data?: {
        /** The feed key. */
        bankName?: string;
        /** The holder's login. */
        email?: string;
        cardName?: string;
        cardNumber?: string;
        encryptedCardNumber?: string;
        startDate?: string;
        invitingMemberEmail?: string;
        invitingMemberAccountID?: number;
    };
}

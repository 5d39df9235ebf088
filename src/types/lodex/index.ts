import type LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Account} from './Account';
import type {Credentials} from './Credentials';
import type {FormDraftID, FormID, FormState, FormValues} from './Form';
import type {LodexUpdate} from './LodexUpdate';
import type {LodexUpdatesFromServer} from './LodexUpdatesFromServer';
import type {Network} from './Network';
import type {PersonalDetailsList, PersonalDetailsMetadata, PrivatePersonalDetails} from './PersonalDetails';
import type {Report} from './Report';
import type {Pages, ReportActions, ReportActionsDrafts} from './ReportAction';
import type {ReportMetadata} from './ReportMetadata';
import type {ReportNameValuePairs} from './ReportNameValuePairs';
import type {ReportNextStep} from './ReportNextStep';
import type {Request} from './Request';
import type {Session} from './Session';
import type {ReviewDuplicates, Transaction} from './Transaction';
import type {ReportViolations, TransactionViolations} from './TransactionViolation';

type FormRecords = Record<FormID, FormState> & Record<FormDraftID, FormValues>;

declare module '@lodex/records' {
    interface SingleRecords extends FormRecords {
        [LODEXKEYS.ACCOUNT]: Account;
        [LODEXKEYS.SESSION]: Session;
        [LODEXKEYS.STASHED_SESSION]: Session;
        [LODEXKEYS.CREDENTIALS]: Credentials;
        [LODEXKEYS.STASHED_CREDENTIALS]: Credentials;
        [LODEXKEYS.NETWORK]: Network;
        [LODEXKEYS.PERSISTED_REQUESTS]: Request[];
        [LODEXKEYS.PERSISTED_ONGOING_REQUESTS]: Request;
        [LODEXKEYS.QUEUE_FLUSHED_DATA]: LodexUpdate[];
        [LODEXKEYS.LODEX_UPDATES_FROM_SERVER]: LodexUpdatesFromServer;
        [LODEXKEYS.PERSONAL_DETAILS_LIST]: PersonalDetailsList;
        [LODEXKEYS.PRIVATE_PERSONAL_DETAILS]: PrivatePersonalDetails;
        [LODEXKEYS.PERSONAL_DETAILS_METADATA]: PersonalDetailsMetadata;
        [LODEXKEYS.REVIEW_DUPLICATES]: ReviewDuplicates;
    }

    interface FamilyRecords {
        [LODEXKEYS.DARUZUZION.REPORT]: Report;
        [LODEXKEYS.DARUZUZION.REPORT_DRAFT]: Report;
        [LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS]: ReportNameValuePairs;
        [LODEXKEYS.DARUZUZION.REPORT_METADATA]: ReportMetadata;
        [LODEXKEYS.DARUZUZION.REPORT_ACTIONS]: ReportActions;
        [LODEXKEYS.DARUZUZION.REPORT_ACTIONS_DRAFTS]: ReportActionsDrafts;
        [LODEXKEYS.DARUZUZION.REPORT_ACTIONS_PAGES]: Pages;
        [LODEXKEYS.DARUZUZION.NEXT_STEP]: ReportNextStep;
        [LODEXKEYS.DARUZUZION.REPORT_VIOLATIONS]: ReportViolations;
        [LODEXKEYS.DARUZUZION.TRANSACTION]: Transaction;
        [LODEXKEYS.DARUZUZION.TRANSACTION_DRAFT]: Transaction;
        [LODEXKEYS.DARUZUZION.TRANSACTION_BACKUP]: Transaction;
        [LODEXKEYS.DARUZUZION.SPLIT_TRANSACTION_DRAFT]: Transaction;
        [LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS]: TransactionViolations;
    }
}

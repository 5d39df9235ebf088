/*
 * Ties the commands on searches and on the items they find to their parameters. The bulk actions
 * name reports or transactions by a comma-separated list and carry the numeric hash of the search
 * beside it, while the exports carry the query itself.
 */
import type {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import type {JSONText, List} from './texts';

/** With both lists empty, everything that the query finds. */
interface FoundItems {
    query: string;
    jsonQuery: JSONText;
    reportIDList: List;
    transactionIDList: List;
}

export interface SearchCommands {
    [READ_COMMANDS.SEARCH]: {hash: number; jsonQuery: JSONText};
    [WRITE_COMMANDS.SAVE_SEARCH]: {jsonQuery: JSONText; newName: string};
    /**
     * The hash may also be a string here, whereas the other commands take a number.
     */
    [WRITE_COMMANDS.DELETE_SAVED_SEARCH]: {hash: string | number};

    [WRITE_COMMANDS.APPROVE_MONEY_REQUEST_ON_SEARCH]: {hash: number; reportIDList: List; amounts: JSONText};
    [SIDE_EFFECT_REQUEST_COMMANDS.PAY_MONEY_REQUEST_ON_SEARCH]: {hash: number; paymentData: JSONText};
    [WRITE_COMMANDS.HOLD_MONEY_REQUEST_ON_SEARCH]: {hash: number; transactionIDList: List; comment: string};
    [WRITE_COMMANDS.UNHOLD_MONEY_REQUEST_ON_SEARCH]: {hash: number; transactionIDList: List};
    [WRITE_COMMANDS.DELETE_MONEY_REQUEST_ON_SEARCH]: {hash: number; transactionIDList: List};

    [WRITE_COMMANDS.EXPORT_SEARCH_ITEMS_TO_CSV]: FoundItems;
    [WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_ITEMS_TO_CSV]: FoundItems;
    /**
     * Partial makes the query and both lists optional, so a template export can go without them,
     * unlike the two CSV exports.
     */
    [WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_WITH_TEMPLATE]: Partial<FoundItems> & {
        templateName?: string;
        templateType?: string;
        policyID?: string;
    };
}

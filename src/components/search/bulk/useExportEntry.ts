/*
 * Builds the export entry and its submenu: a basic export first, then one entry for each template.
 * What gets exported is either the listed reports and transactions or, when all matching items are
 * selected, the query alone. A basic export of listed items is downloaded at once; the other
 * exports are queued, and a message tells the user so. The createEntry passed in wraps each step,
 * and finish ends the selection.
 */
import {icons} from '@src/assets/icons';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import * as Search from '@src/libs/actions/search';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {useSearchContext} from '../SearchContext';

export type BulkEntry = PopoverMenuItem & {text: string};
type CreateEntry = (text: string, icon: BulkEntry['icon'], step: () => unknown) => BulkEntry;

/** The entry that exports what is selected, with the ways to do so as its own menu. `finish` ends the selection. */
export function useExportEntry(queryJSON: SearchQueryJSON, createEntry: CreateEntry, finish: () => void): BulkEntry {
    const {translate} = useLocalize();
    const {tell} = useConfirmModal();
    const {selectedTransactions, selectedReports, areAllMatchingItemsSelected} = useSearchContext();
    const expenses = Object.values(selectedTransactions);
    const reportIDs = selectedReports.map(({reportID}) => reportID);
    // A policy counts only when all selected expenses share it: policies A, A give A, while A, A,
    // B give undefined. The hook below is called either way, with an undefined key when there is
    // no common policy.
    const policyID = expenses.every((expense) => expense.policyID === expenses[0]?.policyID) ? expenses[0]?.policyID : undefined;
    const [policy] = useLodex(policyID ? `${LODEXKEYS.DARUZUZION.POLICY}${policyID}` : undefined);
    const [integrationTemplates = []] = useLodex(LODEXKEYS.NVP_INTEGRATION_SERVER_EXPORT_TEMPLATES);
    const [layouts = {}] = useLodex(LODEXKEYS.NVP_CSV_EXPORT_LAYOUTS);

    // When everything matching is selected, the lists are left empty on purpose, as the loaded
    // expenses may be only a part of what the query matches.
    const exported = areAllMatchingItemsSelected
        ? {queryJSON, reportIDList: [], transactionIDList: []}
        : {queryJSON, reportIDList: reportIDs, transactionIDList: Object.keys(selectedTransactions)};
    // Does not wait for send: the message appears and the selection ends as soon as the request
    // has been handed over.
    const queue = (send: () => void) => () => {
        send();
        tell({title: translate('export.exportInProgress'), prompt: translate('export.valetorWillSend')});
        finish();
    };
    // The selection is kept when the export reports a failure, so the user can try again. This
    // relies on the callback having run by the time the awaited call ends, since hasFailed is read
    // right after it.
    const download = async () => {
        let hasFailed = false;
        await Search.exportSearchItemsToCSV(exported, () => {
            hasFailed = true;
            tell({title: translate('common.downloadFailedTitle'), prompt: translate('common.downloadFailedDescription')});
        });
        return hasFailed || finish();
    };
    // True only in a search for reports where the report of every selected expense is itself
    // selected.
    const hasWholeReports =
        queryJSON.type === CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT && expenses.every(({reportID = ''}) => reportIDs.includes(reportID));
    const templates = Search.getExportTemplates(integrationTemplates, layouts, translate, policy, hasWholeReports);
    return {
        text: translate('search.menu.export'),
        icon: icons.export,
        subMenuItems: [
            createEntry(
                translate('export.basicExport'),
                icons.table,
                areAllMatchingItemsSelected ? queue(() => Search.queueExportSearchItemsToCSV(exported)) : download,
            ),
            ...templates.map((template) => ({
                ...createEntry(
                    template.name,
                    icons.table,
                    queue(() => Search.queueExportSearchWithTemplate(exported, template)),
                ),
                description: template.description,
            })),
        ],
    };
}

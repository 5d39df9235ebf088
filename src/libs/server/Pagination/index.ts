import Lodex, {setUpdate} from '@lodex';
import {fastMerge} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import type {Middleware} from '@src/libs/server/Network/pipeline';
import {addPage, sortReportActions} from './pages';

const {REPORT_ACTIONS, REPORT_ACTIONS_PAGES} = LODEXKEYS.DARUZUZION;

type Entries = Record<string, Record<string, unknown>>;

const getID = ({reportActionID}: Entries[string]) => String(reportActionID);

/**
 * The entries of a chat reach the client in pieces. This turns those of an answer into a page, and joins it with the pages known so far.
 * Stands before what stores the answer.
 */
export const Pagination: Middleware = async (response, {command, isPaginated, resourceID, cursorID}) => {
    const answer = await response;
    if (!answer?.lodexData || !isPaginated || !resourceID) {
        return answer;
    }
    const entriesKey = `${REPORT_ACTIONS}${resourceID}` as const;
    const pagesKey = `${REPORT_ACTIONS_PAGES}${resourceID}` as const;
    const received = answer.lodexData.find(({key}) => key === entriesKey)?.value;
    const newEntries = isRecord(received) ? received : {};
    const page = sortReportActions(newEntries as Entries).map(getID);
    if (page.length === 0) {
        Log.hmmm(`[Pagination] Did not receive any items in the response to ${command}`);
        return answer;
    }
    if (answer.hasNewerActions === false || (command === WRITE_COMMANDS.OPEN_REPORT && !cursorID)) {
        page.unshift(CONST.PAGINATION_START_ID);
    }
    // Null says that there are none; absent says nothing.
    if (answer.hasOlderActions === false || answer.hasOlderActions === null) {
        page.push(CONST.PAGINATION_END_ID);
    }
    const known: unknown = Lodex.getCached(entriesKey);
    const entries = fastMerge(known ?? {}, newEntries, {shouldRemoveNestedNulls: true}).result as Entries;
    const pages = addPage(sortReportActions(entries), Lodex.getCached(pagesKey) ?? [], page, getID);
    return {...answer, lodexData: [...answer.lodexData, setUpdate(pagesKey, pages)]};
};

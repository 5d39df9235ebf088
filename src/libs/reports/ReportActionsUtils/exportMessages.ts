/*
 * Describes the export of a report to an accounting service as a row of text fragments, some of
 * which carry a link. The opening words depend on whether the export is pending, was marked by
 * hand or ran automatically; the links to the exported records follow. The one-line version builds
 * the same fragments and cuts them off where the links begin, so both share their wording. Record
 * addresses pass through httpsOnly, and an address it refuses leaves plain text.
 */
import CONST from '@src/constants/CONST';
import {getBase62ReportID} from '@src/libs/basics/NumberUtils';
import {getFullStop, translateLocal} from '@src/libs/formats/Localize';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {httpsOnly} from './httpsOnly';
import {getOriginalMessage, isActionOfType} from './types';

const {TYPE} = CONST.REPORT.ACTIONS;
/**
 * Compared with created as text, which works because dates written year first sort in time order.
 * '2022-11-14 09:00' is greater than '2022-11-14', being longer with the same start, so entries of
 * that day already get the short ID.
 */
const SHORT_REPORT_IDS_SINCE = '2022-11-14';

export interface ExportFragment {
    text: string;
    /** Empty when the text is no link. */
    url: string;
}

const plain = (text: string): ExportFragment => ({text, url: ''});

/** Where an accounting service lists the several records that one export made. */
function getListAddress({reportID = '', created}: ReportAction, label: string, firstAddress: string): string {
    const {XERO, NETSUITE, DEFAULT} = CONST.EXPORTED_EXPENSES_URLS;
    switch (label) {
        case 'Xero':
            return XERO;
        case 'NetSuite':
            return `${NETSUITE}${created > SHORT_REPORT_IDS_SINCE ? getBase62ReportID(Number(reportID)) : reportID}`;
        case 'FinancialForce':
            // The first three characters of a record's ID name its kind, and so the list of all such records.
            return /^https:\/\/[^/]+\/.{0,3}/.exec(firstAddress)?.[0] ?? '';
        default:
            return DEFAULT;
    }
}

/** What was exported where, with links to what came of it there. */
export function getExportIntegrationActionFragments(action: ReportAction): ExportFragment[] {
    // Throws where the change log functions would return an empty string, so callers must check
    // the kind of action first.
    if (!isActionOfType(action, TYPE.EXPORTED_TO_INTEGRATION)) {
        throw new Error(`received wrong action type. actionName: ${action.actionName}`);
    }
    const payload = getOriginalMessage(action) ?? {};
    const {label = '', reimbursableUrls = [], nonReimbursableUrls = []} = payload;
    const fragments: ExportFragment[] = [];
    // The order decides when several hold: a pending entry is told as pending whatever its flags
    // say, and markedManually wins over automaticAction.
    if (action.pendingAction === 'add') {
        fragments.push(plain(translateLocal('report.actions.type.exportedToIntegration.pending', {label})));
    } else if (payload.markedManually) {
        fragments.push(plain(translateLocal('report.actions.type.exportedToIntegration.manual', {label})));
    } else if (payload.automaticAction) {
        fragments.push(plain(translateLocal('report.actions.type.exportedToIntegration.automaticActionOne', {label})), {
            text: translateLocal('report.actions.type.exportedToIntegration.automaticActionTwo'),
            url: CONST.HELP_DOC_LINKS[label] ?? '',
        });
    } else {
        fragments.push(plain(translateLocal('report.actions.type.exportedToIntegration.automatic', {label})));
    }
    const [reimbursable, ...furtherReimbursable] = reimbursableUrls;
    const [nonReimbursable] = nonReimbursableUrls;
    // This fragment introduces the links, and getExportIntegrationLastMessageText searches for its
    // exact text to know where to cut.
    if (reimbursable || nonReimbursable) {
        fragments.push(plain(translateLocal('report.actions.type.exportedToIntegration.automaticActionThree')));
    }
    // A single reimbursable record is linked directly. The full stop belongs to this fragment only
    // when no other link follows; otherwise the joining word comes next.
    if (reimbursable && furtherReimbursable.length === 0) {
        const text = translateLocal('report.actions.type.exportedToIntegration.reimburseableLink');
        fragments.push({text: nonReimbursable ? text : `${text}${getFullStop()}`, url: httpsOnly(reimbursable)});
        if (nonReimbursable) {
            fragments.push(plain(translateLocal('common.and')));
        }
    }
    if (nonReimbursable) {
        // One record gets its own address, while several share a single link to the service's
        // list.
        fragments.push({
            text: translateLocal('report.actions.type.exportedToIntegration.nonReimbursableLink'),
            url: nonReimbursableUrls.length === 1 ? httpsOnly(nonReimbursable) : getListAddress(action, label, nonReimbursable),
        });
    }
    return fragments;
}

/** An export in one line, without the links that it leads to. */
export function getExportIntegrationLastMessageText(action: ReportAction): string {
    const texts = getExportIntegrationActionFragments(action).map(({text}) => text);
    // Both sides translate the same key, so the texts match within one language. With the links'
    // introduction at index 2, the first two texts are joined. Without it indexOf gives -1, which
    // has to become undefined, since slice(0, -1) would lose the last text.
    const linksAt = texts.indexOf(translateLocal('report.actions.type.exportedToIntegration.automaticActionThree'));
    return texts.slice(0, linksAt < 0 ? undefined : linksAt).join(' ');
}

/*
 * Recognises entries by action type and turns them into one escaped sentence in the reader's
 * language. A type check against two lists decides whether an entry belongs here. The message
 * builder then tries the types that need their payload, one after another, and leaves the fixed
 * sentences to a switch. Types without a translation fall back to the text stored in the entry
 * itself. Values from the payload are escaped before they enter a sentence, or the finished
 * sentence is escaped as a whole, so callers must not escape the result again.
 */
import {escapeContent} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {httpsOnly} from './httpsOnly';
import {getFragments} from './messages';
import {getOriginalMessage, isActionOfType} from './types';
import type {MaybeAction} from './types';

/** What entries say that the older web product wrote. */

const {TYPE} = CONST.REPORT.ACTIONS;
/**
 * Searched for as a case-sensitive part of the joined error messages, so it has to match the
 * wording in the payload and must not be translated.
 */
const INVALID_CREDENTIALS = 'Invalid credentials';

/**
 * These are answered from their own fragments before any other type is looked at. A type added
 * here never reaches the translated sentences further down.
 */
const WITH_OWN_TEXT = [
    TYPE.DELETED_ACCOUNT,
    TYPE.DONATION,
    TYPE.EXPORTED_TO_QUICK_BOOKS,
    TYPE.REIMBURSEMENT_REQUESTED,
    TYPE.REIMBURSEMENT_SETUP,
] as const;

/** What the older web product wrote, besides those with a text of their own. */
const OLD_DECK_TYPES = [
    TYPE.CHANGE_FIELD,
    TYPE.CHANGE_TYPE,
    TYPE.EXPORTED_TO_CSV,
    TYPE.INTEGRATIONS_MESSAGE,
    TYPE.MANAGER_ATTACH_RECEIPT,
    TYPE.MANAGER_DETACH_RECEIPT,
    TYPE.MARKED_REIMBURSED,
    TYPE.MARK_REIMBURSED_FROM_INTEGRATION,
    TYPE.OUTDATED_BANK_ACCOUNT,
    TYPE.REIMBURSEMENT_ACH_BOUNCE,
    TYPE.REIMBURSEMENT_ACH_CANCELED,
    TYPE.REIMBURSEMENT_ACCOUNT_CHANGED,
    TYPE.REIMBURSEMENT_DELAYED,
    TYPE.SELECTED_FOR_RANDOM_AUDIT,
    TYPE.SHARE,
    TYPE.STRIPE_PAID,
    TYPE.UNSHARE,
] as const;

/**
 * Both lists count. A type that has a sentence below but stands in neither list yields false here.
 */
export function isOldDeckReportAction(action: MaybeAction): boolean {
    return isActionOfType(action, ...OLD_DECK_TYPES, ...WITH_OWN_TEXT);
}

/**
 * Builds the sentence with a link only if both a link text and an accepted address exist. A
 * missing payload leaves the label and error empty rather than failing.
 */
function getIntegrationsMessage(action: ReportAction & ReportAction<'INTEGRATIONSMESSAGE'>): string {
    const {label = '', result} = getOriginalMessage(action) ?? {};
    // Several messages become one string: "Timeout" and "Try later" give "Timeout, Try later".
    const errorMessage = result?.messages?.join(', ') ?? '';
    const hasInvalidCredentials = errorMessage.includes(INVALID_CREDENTIALS);
    const values = {
        label,
        errorMessage: hasInvalidCredentials ? translateLocal('report.actions.error.invalidCredentials') : errorMessage,
    };
    // With invalid credentials the translated link text replaces the one in the payload, but the
    // address still comes from the payload. Without an address there is no link, whatever the
    // text.
    const linkText = hasInvalidCredentials ? translateLocal('report.connectionSettings') : result?.link?.text;
    const linkURL = httpsOnly(result?.link?.url);
    // A text with markup of its own, as the link is, escapes what it is given
    return linkText && linkURL
        ? translateLocal('report.actions.type.integrationsMessage', {...values, linkText, linkURL})
        : escapeContent(translateLocal('report.actions.type.integrationsMessage', values));
}

/**
 * HTML fragments are reduced to plain text first, so that escaping the joined string does not
 * escape entities twice. A fragment with "<b>paid</b>" and one with the text " & more" give "paid
 * &amp; more".
 */
const readOwnText = (action: ReportAction) =>
    escapeContent(
        getFragments(action)
            .map(({html, text = ''}) => (html ? Parser.htmlToText(html) : text))
            .join(''),
    );

/** The sentence of an entry from the older web product, ready to be put into markup. */
export function getMessageOfOldDeckReportAction(action: ReportAction, withMarkdown = true): string {
    if (isActionOfType(action, ...WITH_OWN_TEXT)) {
        return readOwnText(action);
    }
    if (isActionOfType(action, TYPE.CHANGE_FIELD)) {
        const {oldValue = '', newValue = '', fieldName = ''} = getOriginalMessage(action) ?? {};
        const values = {newValue: escapeContent(newValue), fieldName: escapeContent(fieldName)};
        // An emptied field needs its own sentence: old "A" and new "" gives a removal that quotes
        // "A". The quotes are added here, around the escaped value.
        if (oldValue && !newValue) {
            const field = {valueName: values.fieldName, oldValueToDisplay: `"${escapeContent(oldValue)}"`};
            return translateLocal('iou.removed', {changes: translateLocal('iou.removedTheRequest', field)});
        }
        // Without an old value the field counts as newly filled in, so the sentence has no
        // "previously" part.
        return oldValue
            ? translateLocal('report.actions.type.changeField', {...values, oldValue: escapeContent(oldValue)})
            : translateLocal('report.actions.type.changeFieldEmpty', values);
    }
    if (isActionOfType(action, TYPE.INTEGRATIONS_MESSAGE)) {
        return getIntegrationsMessage(action);
    }
    if (isActionOfType(action, TYPE.MARK_REIMBURSED_FROM_INTEGRATION)) {
        // A missing amount is told as "0" and a missing currency as an empty string.
        const {amount = 0, currency = ''} = getOriginalMessage(action) ?? {};
        return translateLocal('report.actions.type.markedReimbursedFromIntegration', {
            amount: String(amount),
            currency: escapeContent(currency),
        });
    }
    if (isActionOfType(action, TYPE.SHARE)) {
        return translateLocal('report.actions.type.share', {to: escapeContent(getOriginalMessage(action)?.to ?? '')});
    }
    if (isActionOfType(action, TYPE.UNSHARE)) {
        return translateLocal('report.actions.type.unshare', {to: escapeContent(getOriginalMessage(action)?.to ?? '')});
    }
    // What is left needs nothing from the payload, so the action name alone picks the sentence.
    switch (action.actionName) {
        case TYPE.EXPORTED_TO_CSV:
            return translateLocal('report.actions.type.exportedToCSV');
        case TYPE.MANAGER_ATTACH_RECEIPT:
            return translateLocal('report.actions.type.managerAttachReceipt');
        case TYPE.MANAGER_DETACH_RECEIPT:
            return translateLocal('report.actions.type.managerDetachReceipt');
        case TYPE.OUTDATED_BANK_ACCOUNT:
            return translateLocal('report.actions.type.outdatedBankAccount');
        case TYPE.REIMBURSEMENT_ACH_BOUNCE:
            return translateLocal('report.actions.type.reimbursementACHBounce');
        case TYPE.REIMBURSEMENT_ACH_CANCELED:
            return translateLocal('report.actions.type.reimbursementACHCancelled');
        case TYPE.REIMBURSEMENT_ACCOUNT_CHANGED:
            return translateLocal('report.actions.type.reimbursementAccountChanged');
        case TYPE.REIMBURSEMENT_DELAYED:
            return translateLocal('report.actions.type.reimbursementDelayed');
        case TYPE.SELECTED_FOR_RANDOM_AUDIT:
            // The one sentence that depends on withMarkdown. With the default of true the result
            // is Markdown, which the caller still has to turn into HTML.
            return translateLocal(
                withMarkdown ? 'report.actions.type.selectedForRandomAuditMarkdown' : 'report.actions.type.selectedForRandomAudit',
            );
        // In neither list above, so this case serves callers that come here without asking
        // isOldDeckReportAction first.
        case TYPE.TAKE_CONTROL:
            return translateLocal('report.actions.type.takeControl');
        // Listed types without a case, such as CHANGE_TYPE, MARKED_REIMBURSED and STRIPE_PAID, end
        // here and show their stored text.
        default:
            return readOwnText(action);
    }
}

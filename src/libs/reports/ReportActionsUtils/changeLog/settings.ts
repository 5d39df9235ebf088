/*
 * Words changes to a workspace's own settings, such as its name, currency, reporting frequency,
 * approval mode and expense limits. The callbacks translate raw codes from the payload into
 * readable names first and then put the old and new name into one sentence. A code without a name
 * mostly ends in a falsy result, on which worded uses the entry's own text. Translations are
 * looked up during the call and not at import, so a sentence follows the language in use at that
 * moment.
 */
import CONST from '@src/constants/CONST';
import {IntlStore} from '@src/languages/IntlStore';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {toLocaleOrdinal} from '@src/libs/formats/LocaleDigitUtils';
import {lowerCaseNoun, translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import type {AutoReportingFrequency} from '@src/types/lodex/workspaces/Policy';
import {isText, worded} from './shared';

/** Changes to a workspace's own settings. */

const {APPROVAL_MODE_TRANSLATION_KEYS, AUTO_REPORTING_OFFSET} = CONST.POLICY;

/**
 * A function and not a constant, because a table built at import would hold on to the language of
 * that moment. The Record type demands a name for each frequency. Note that immediate is worded as
 * daily.
 */
function getAutoReportingFrequencyDisplayNames(): Record<AutoReportingFrequency, string> {
    return {
        instant: translateLocal('workflowsPage.frequencies.instant'),
        immediate: translateLocal('workflowsPage.frequencies.daily'),
        weekly: translateLocal('workflowsPage.frequencies.weekly'),
        semimonthly: translateLocal('workflowsPage.frequencies.twiceAMonth'),
        monthly: translateLocal('workflowsPage.frequencies.monthly'),
        trip: translateLocal('workflowsPage.frequencies.byTrip'),
        manual: translateLocal('workflowsPage.frequencies.manually'),
    };
}

export const getWorkspaceFrequencyUpdateMessage = worded((change) => {
    // The looser type admits that an entry may carry a frequency the table doesn't know.
    const names: Partial<Record<string, string>> = getAutoReportingFrequencyDisplayNames();
    const [oldFrequency, newFrequency] = [change.oldFrequency, change.newFrequency].map((frequency) =>
        lowerCaseNoun(names[frequency ?? ''] ?? ''),
    );
    return oldFrequency && newFrequency && translateLocal('workspaceActions.updatedWorkspaceFrequencyAction', {oldFrequency, newFrequency});
});

/**
 * Returns undefined for an unknown mode, which tellField then rejects. Comparing the entries lets
 * mode be of any type without a cast.
 */
function describeApprovalMode(mode: unknown): string | undefined {
    const key = Object.entries(APPROVAL_MODE_TRANSLATION_KEYS).find(([name]) => name === mode)?.[1];
    return key && translateLocal(`workspaceApprovalModes.${key}`);
}

/**
 * A number becomes an ordinal in the current locale, or in the default one while none is set. Text
 * is not read as a number: it has to equal one of the AUTO_REPORTING_OFFSET values, which also
 * serve as translation keys, and otherwise gives an empty string.
 */
function describeOffset(offset: string | number): string {
    if (typeof offset === 'number') {
        return toLocaleOrdinal(IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT, offset);
    }
    const known = Object.values(AUTO_REPORTING_OFFSET).find((value) => value === offset);
    return known ? translateLocal(`workflowsPage.frequencies.${known}`) : '';
}

/**
 * Checks types and not truth, so 0 counts as an offset.
 */
const isOffset = (value: unknown) => isText(value) || typeof value === 'number';

/**
 * One sentence serves three settings, with the setting's own name translated and filled in. If
 * either value is undefined the result is false, and the callers pass that on to worded.
 */
const tellField = (
    field: 'approvalMode' | 'defaultCurrency' | 'workspaceName',
    oldValue: string | undefined,
    newValue: string | undefined,
) =>
    isText(oldValue) &&
    isText(newValue) &&
    translateLocal('workspaceActions.updateApprovalMode', {oldValue, newValue, fieldName: translateLocal(`workspaceActions.${field}`)});

export const getWorkspaceUpdateFieldMessage = worded(({updatedField, oldValue, newValue}) => {
    // Either false or the pair ready to be used as parameters, so the cases below need only one
    // guard.
    const texts = isText(oldValue) && isText(newValue) && {oldValue, newValue};
    switch (updatedField) {
        case 'approvalMode': {
            // The raw modes are replaced by their names before tellField checks them, so an
            // unknown mode on either side gives up the sentence.
            const [oldMode, newMode] = [oldValue, newValue].map(describeApprovalMode);
            return tellField('approvalMode', oldMode, newMode);
        }
        case 'preventSelfApproval':
            return texts && translateLocal('workspaceActions.preventSelfApproval', texts);
        case 'maxExpenseAge':
            return texts && translateLocal('workspaceActions.updateMaxExpenseAge', texts);
        // Offsets may be text on one side and a number on the other, so they can't use texts,
        // which requires two strings.
        case 'autoReportingOffset':
            return (
                isOffset(oldValue) &&
                isOffset(newValue) &&
                translateLocal('workspaceActions.updateMonthlyOffset', {
                    oldValue: describeOffset(oldValue),
                    newValue: describeOffset(newValue),
                })
            );
        default:
            return undefined;
    }
});

export const getWorkspaceNameUpdateMessage = worded(({oldName, newName}) => tellField('workspaceName', oldName, newName));

export const getWorkspaceCurrencyUpdateMessage = worded(({oldCurrency, newCurrency}) =>
    tellField('defaultCurrency', oldCurrency, newCurrency),
);

export const getPolicyChangeLogMaxExpenseAmountNoReceiptMessage = worded((change) => {
    const {oldMaxExpenseAmountNoReceipt: oldLimit, newMaxExpenseAmountNoReceipt: newLimit, currency} = change;
    // The number that stands for no limit is not an amount to show.
    const describe = (limit: number) => (limit === CONST.DISABLED_MAX_EXPENSE_VALUE ? undefined : convertToDisplayString(limit, currency));
    // The type checks let a limit of 0 through as a real amount. A change to or from no limit is
    // still worded, with undefined on that side.
    return (
        typeof oldLimit === 'number' &&
        typeof newLimit === 'number' &&
        translateLocal('workspaceActions.updateMaxExpenseAmountNoReceipt', {oldValue: describe(oldLimit), newValue: describe(newLimit)})
    );
});

/**
 * An empty newDescription is text and is worded too, which covers a description that was cleared.
 * A first description has no old one, hence the default. Both are stored as HTML and are reduced
 * to plain text for the sentence.
 */
export const getWorkspaceDescriptionUpdatedMessage = worded(
    ({oldDescription = '', newDescription}) =>
        isText(newDescription) &&
        translateLocal('workspaceActions.updateDescription', {
            oldValue: Parser.htmlToText(oldDescription),
            newValue: Parser.htmlToText(newDescription),
        }),
);

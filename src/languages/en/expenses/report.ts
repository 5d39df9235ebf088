/*
 * Supplies the history lines of a report and the errors and prompts around it. Most history
 * entries are lowercase phrases without a subject, made to follow the name of whoever acted.
 * Simple ones insert their inputs directly, while the two custom field entries share a helper that
 * chooses between set, changed and removed. Some results carry HTML links and one carries a
 * Markdown link, so the way an entry is rendered has to match its format.
 */
import CONST from '@src/constants/CONST';
import {withArticle} from '../shell/wording';

/**
 * Both values are optional because a field may have been empty before the change or after it.
 */
type CustomFieldChange = {email: string; newValue?: string; previousValue?: string};

/**
 * Picks the verb from which of the two values is present, so the caller passes the values and
 * never says what kind of change it was.
 */
function customFieldMessage(fieldName: string, email: string, newValue: string, previousValue: string) {
    // An empty new value means the field was cleared, and this is tested first so that clearing
    // never reads as a change to "". The earlier value is quoted when known: previous "A1" gives
    // 'removed custom field 1 of Ann (previously "A1")'.
    if (!newValue) {
        return `removed ${fieldName} of ${email}${previousValue ? ` (previously "${previousValue}")` : ''}`;
    }
    // With a new value, an earlier one decides between "changed" and "set": "A1" then "B2" reads
    // as changed, nothing then "B2" as set. The text "0" isn't empty, so it counts as a value.
    return previousValue
        ? `changed ${fieldName} of ${email} to "${newValue}" (previously "${previousValue}")`
        : `set ${fieldName} of ${email} to "${newValue}"`;
}

/**
 * The keys under actions.type name kinds of history events, and most of their texts have no
 * closing full stop.
 */
export const report = {
    actions: {
        error: {
            invalidCredentials: 'Invalid credentials. Please check the configuration of your connection.',
        },
        type: {
            // The article depends on the role's wording, so it comes from the shared helper
            // instead of a fixed "a".
            addEmployee: ({email, role}: {email: string; role: string}) => `added ${email} as ${withArticle(role)}`,
            // Quotes both values without checking for emptiness; a field that had no earlier value
            // belongs to changeFieldEmpty, which leaves out the "previously" part.
            changeField: ({fieldName, newValue, oldValue}: {fieldName: string; newValue: string; oldValue: string}) =>
                `changed ${fieldName} to "${newValue}" (previously "${oldValue}")`,
            changeFieldEmpty: ({fieldName, newValue}: {fieldName: string; newValue: string}) => `set ${fieldName} to "${newValue}"`,
            exportedToCSV: 'exported to CSV',
            exportedToIntegration: {
                // A complete phrase for an automatic export, unlike the numbered pieces that
                // follow.
                automatic: ({label}: {label: string}) => `exported to ${label}`,
                // Opens a sentence split into three so that links can sit between its parts. The
                // pieces read in the order One, Two, Three, although the keys are sorted by name
                // and place Three before Two.
                automaticActionOne: ({label}: {label: string}) => `exported to ${label} via`,
                automaticActionThree: 'and created a record for',
                automaticActionTwo: 'accounting settings',
                // Records that a person marked the export as done by hand, in contrast to the
                // automatic wording above.
                manual: ({label}: {label: string}) => `marked this report as manually exported to ${label}.`,
                nonReimbursableLink: 'company card expenses',
                // Describes an export that has begun but has no result yet, hence the trailing
                // dots.
                pending: ({label}: {label: string}) => `started exporting this report to ${label}...`,
                reimburseableLink: 'out-of-pocket expenses',
            },
            // An empty error message drops the whole bracket, leaving "there was a problem syncing
            // with Xero." before the advice. The link always follows, so a settings address is
            // needed in each case.
            integrationSyncFailed: ({
                errorMessage,
                label,
                workspaceAccountingLink,
            }: {
                errorMessage: string;
                label: string;
                workspaceAccountingLink: string;
            }) =>
                `there was a problem syncing with ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Please fix the issue in <a href="${workspaceAccountingLink}">workspace settings</a>.`,
            // The link appears only when linkText is given; a linkURL alone is ignored. It is
            // placed inside the quoted bracket after the error, with its own leading space, so an
            // error without a link closes its quotation mark directly.
            integrationsMessage: ({
                errorMessage,
                label,
                linkText = '',
                linkURL = '',
            }: {
                errorMessage: string;
                label: string;
                linkText?: string;
                linkURL?: string;
            }) => `couldn't export this report to ${label} ("${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''}")`,
            leftTheChat: 'left the chat',
            // Names the person inside the sentence, so it stands alone instead of following an
            // actor's name.
            leftWorkspace: ({nameOrEmail}: {nameOrEmail: string}) => `${nameOrEmail} left the workspace`,
            managerAttachReceipt: 'added a receipt',
            managerDetachReceipt: 'removed a receipt',
            // The currency sits directly against the amount: "$" and "25.00" give "paid $25.00
            // elsewhere". A code such as "USD" would need its own trailing space.
            markedReimbursedFromIntegration: ({amount, currency}: {amount: string; currency: string}) =>
                `paid ${currency}${amount} elsewhere, as recorded by the accounting integration`,
            outdatedBankAccount: "couldn't process the payment because of a problem with the payer's bank account",
            reimbursementACHBounce: "couldn't process the payment because of a problem with the bank account",
            reimbursementACHCancelled: 'canceled the payment',
            reimbursementAccountChanged: "couldn't process the payment because the payer changed bank accounts",
            reimbursementDelayed: 'processed the payment, which will take 1-2 more business days',
            // Places the role before the person with no article, so "member" and "Ann" give
            // "removed member Ann".
            removeMember: ({email, role}: {email: string; role: string}) => `removed ${role} ${email}`,
            selectedForRandomAudit: 'was randomly selected for review',
            share: ({to}: {to: string}) => `invited member ${to}`,
            takeControl: 'took control',
            unshare: ({to}: {to: string}) => `removed member ${to}`,
            // Puts the new role before the old one, the same order the field change texts use.
            updateRole: ({currentRole, email, newRole}: {currentRole: string; email: string; newRole: string}) =>
                `updated the role of ${email} to ${newRole} (previously ${currentRole})`,
            // Missing values become empty strings here, which is what the helper tests for; both
            // custom field entries differ only in the field name they pass on.
            updatedCustomField1: ({email, newValue = '', previousValue = ''}: CustomFieldChange) =>
                customFieldMessage('custom field 1', email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}: CustomFieldChange) =>
                customFieldMessage('custom field 2', email, newValue, previousValue),
            // The Markdown twin of selectedForRandomAudit, for places that turn Markdown into
            // links; the wording of the two should stay the same.
            selectedForRandomAuditMarkdown: () => `was [randomly selected](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL}) for review`,
        },
    },
    connectionSettings: 'Connection settings',
    genericAddCommentFailureMessage: 'Unexpected error posting the comment. Please try again later.',
    genericCreateReportFailureMessage: 'Unexpected error creating this chat. Please try again later.',
    genericUpdateReportFieldFailureMessage: 'Unexpected error updating the field. Please try again later.',
    genericUpdateReportNameEditFailureMessage: 'Unexpected error renaming the report. Please try again later.',
    newReport: {
        createReport: 'Create report',
        // Stops at "in" on purpose: emptyReportConfirmationPromptLink supplies the last word as a
        // link. When the workspace has no name to show, genericWorkspaceName fits the same slot
        // and gives "another report in this workspace".
        emptyReportConfirmationPrompt: ({workspaceName}: {workspaceName: string}) =>
            `Are you sure you want to create another report in ${workspaceName}? You can find your empty reports in`,
        emptyReportConfirmationPromptLink: 'Reports',
        emptyReportConfirmationTitle: 'You already have an empty report',
        genericWorkspaceName: 'this workspace',
    },
};

/*
 * Serves as one pane for a whole family of number rules, from receipt limits to the share of
 * reports audited. The route's name picks an entry of `RULES`, which says how the number is read
 * from the workspace, checked and saved, while the component below holds what they have in common.
 * Data runs from the policy through `read` into the pane as text, and the typed text goes through
 * `getError` and then to `save`.
 */
import {AccountGuard} from '@src/components/people/AccountGuard';
import {AmountPane} from '@src/components/workspaces/AmountPane';
import CONST from '@src/constants/CONST';
import type {ruleAmountPanes} from '@src/constants/navigation/workspaceLists';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import type {PlainTranslationPath} from '@src/languages/types';
import {
    setPolicyAutomaticApprovalLimit,
    setPolicyAutomaticApprovalRate,
    setPolicyAutoReimbursementLimit,
    setPolicyMaxExpenseAge,
    setPolicyMaxExpenseAmount,
    setPolicyMaxExpenseAmountNoReceipt,
} from '@src/libs/actions/workspaces';
import {convertCurrency} from '@src/libs/formats/convertCurrency';
import {convertToBackendAmount, getLocalizedCurrencySymbol} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getLimitText} from '../entries/getLimitText';
import type {PaneProps} from '../entries/PaneProps';
import {EXPENSE_RULES, REPORT_RULES} from './texts';
import {useRules} from './useRules';

/**
 * What sets one number rule apart from the others. A rule without `unit` is treated as money, and
 * one without `isOffered` is neither blocked nor wrapped in the account guard.
 */
interface AmountRule {
    title: PlainTranslationPath;
    hint: PlainTranslationPath;
    /** "Amount" unless given. */
    label?: PlainTranslationPath;
    /** For a whole number that is no money. */
    unit?: (translate: typeof translateLocal) => string;
    /**
     * Gives the text the pane starts with. Saving compares the typed text with it, so it should
     * have the form a user would type.
     */
    read: (policy: Policy) => string;
    /**
     * Receives the text as it was typed; no conversion to a number or to cents happens on the way.
     */
    save: (policyID: string, text: string) => void;
    /** For what is approved or paid by itself, which is offered once that is switched on. */
    isOffered?: (policy: Policy) => boolean | undefined;
    /**
     * Receives the typed text as a number, in the unit shown to the user, and returns undefined
     * when the value may be saved.
     */
    getError?: (value: number, policy: Policy) => string | undefined;
}

/**
 * Both the factor that turns a stored fraction into a percentage and the highest percentage
 * accepted.
 */
const MOST_PERCENT = 100;
const {USD} = CONST.CURRENCY;

/**
 * Keyed by the pane names themselves, so a pane added to `ruleAmountPanes` without an entry here
 * fails the type check instead of finding no rule at run time.
 */
const RULES: Record<keyof typeof ruleAmountPanes, AmountRule> = {
    RULES_RECEIPT_REQUIRED_AMOUNT: {
        title: `${EXPENSE_RULES}.receiptRequiredAmount`,
        hint: `${EXPENSE_RULES}.receiptRequiredAmountDescription`,
        read: (policy) => getLimitText(policy.maxExpenseAmountNoReceipt, policy),
        save: setPolicyMaxExpenseAmountNoReceipt,
    },
    RULES_MAX_EXPENSE_AMOUNT: {
        title: `${EXPENSE_RULES}.maxExpenseAmount`,
        hint: `${EXPENSE_RULES}.maxExpenseAmountDescription`,
        // A stored zero becomes undefined and so reads like a maximum that was never set. The
        // receipt rule above passes its zero on as it is.
        read: (policy) => getLimitText(policy.maxExpenseAmount || undefined, policy),
        save: setPolicyMaxExpenseAmount,
    },
    RULES_MAX_EXPENSE_AGE: {
        title: `${EXPENSE_RULES}.maxExpenseAge`,
        hint: `${EXPENSE_RULES}.maxExpenseAgeDescription`,
        label: `${EXPENSE_RULES}.maxAge`,
        // Having a unit also makes the pane take whole numbers, since `decimals` is derived from
        // it.
        unit: (translate) => translate(`${EXPENSE_RULES}.days`),
        // The value that stands for a disabled rule shows as an empty field, as does a missing
        // age. An age of 0 is kept and shows as "0", because `??` replaces only null and
        // undefined.
        read: ({maxExpenseAge}) => (maxExpenseAge === CONST.DISABLED_MAX_EXPENSE_VALUE ? '' : String(maxExpenseAge ?? '')),
        save: setPolicyMaxExpenseAge,
    },
    RULES_AUTO_APPROVE_REPORTS_UNDER: {
        title: `${REPORT_RULES}.autoApproveReportsUnderTitle`,
        hint: `${REPORT_RULES}.autoApproveReportsUnderDescription`,
        read: (policy) => getLimitText(policy.autoApproval?.limit, policy),
        save: setPolicyAutomaticApprovalLimit,
        isOffered: (policy) => policy.shouldShowAutoApprovalOptions,
    },
    RULES_RANDOM_REPORT_AUDIT: {
        title: `${REPORT_RULES}.randomReportAuditTitle`,
        hint: `${REPORT_RULES}.randomReportAuditDescription`,
        label: `${REPORT_RULES}.randomReportAuditTitle`,
        unit: () => '%',
        // The rate is stored as a fraction and shown as a percentage. Rounding removes
        // floating-point residue: 0.07 * 100 gives 7.000000000000001, which shows as "7". A
        // missing rate shows as "0".
        read: ({autoApproval}) => String(Math.round((autoApproval?.auditRate ?? 0) * MOST_PERCENT)),
        save: setPolicyAutomaticApprovalRate,
        isOffered: (policy) => policy.shouldShowAutoApprovalOptions,
        // The bound is inclusive: 100 passes and 101 is refused.
        getError: (percent) => (percent > MOST_PERCENT ? 'workspace.taxes.error.valuePercentageRange' : undefined),
    },
    RULES_AUTO_PAY_REPORTS_UNDER: {
        title: `${REPORT_RULES}.autoPayReportsUnderTitle`,
        hint: `${REPORT_RULES}.autoPayReportsUnderDescription`,
        read: (policy) => getLimitText(policy.autoReimbursement?.limit, policy),
        save: setPolicyAutoReimbursementLimit,
        isOffered: (policy) => policy.shouldShowAutoReimbursementLimitOption,
        // The ceiling is fixed in USD while the amount is typed in the workspace's output
        // currency, so the ceiling is converted before the two are compared. An amount equal to
        // the converted ceiling passes.
        getError: (amount, {outputCurrency}) =>
            convertToBackendAmount(amount) > convertCurrency(CONST.POLICY.AUTO_REIMBURSEMENT_MAX_LIMIT_CENTS, USD, outputCurrency)
                ? translateLocal(`${REPORT_RULES}.autoPayApprovedReportsLimitError`, {currency: getLocalizedCurrencySymbol(USD)})
                : undefined,
    },
};

/** Changes one of the numbers of a workspace's rules. */
export default function RulesAmountPage({route}: PaneProps<typeof ruleAmountPanes>) {
    const {translate} = useLocalize();
    const {policyID, policy, frame} = useRules();
    const {title, hint, label = 'iou.amount', unit, read, save, isOffered, getError} = RULES[route.name];
    const consult = useRule();
    // Stays undefined until the policy is there, which differs from the empty text of a rule that
    // is not set.
    const value = policy && consult(() => read(policy));
    // Blocking waits for the policy, and an undefined answer from `isOffered` then counts as not
    // offered. `unit && 0` gives 0 decimals to rules with a unit and leaves the setting undefined
    // for money. An emptied field reaches `getError` as 0, since `Number('')` is 0. Text equal to
    // the starting value is not saved again.
    const pane = (
        <AmountPane
            {...frame}
            testID="RulesAmountPage"
            title={translate(title)}
            shouldBeBlocked={!!policy && !!isOffered && !isOffered(policy)}
            label={translate(label)}
            hint={translate(hint)}
            value={value}
            unit={unit?.(translate)}
            decimals={unit && 0}
            getError={(text) => policy && getError?.(Number(text), policy)}
            onSave={(text) => text !== value && save(policyID, text)}
        />
    );
    // Only the automatic approval, audit and payment rules carry `isOffered`, so these are the
    // ones that get the extra guard around the pane.
    return isOffered ? <AccountGuard>{pane}</AccountGuard> : pane;
}

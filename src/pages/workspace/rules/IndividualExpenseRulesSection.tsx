/*
 * Turns the expense rules of a policy into rows that show the current value and link to an editor,
 * followed by two switches that change the policy directly. Amounts and the age limit first pass a
 * check for whether a limit is set at all, and a row without one shows no value. Marks for pending
 * changes and errors are added to each row by the policy key it shows.
 */
import {SettingsList} from '@src/components/lists/SettingsList';
import type {Settings} from '@src/components/lists/SettingsList';
import {MarkdownMessage} from '@src/components/reports/MarkdownMessage';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {Section} from '@src/components/screen/Section';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {setPolicyAttendeeTrackingEnabled, setWorkspaceEReceiptsEnabled} from '@src/libs/actions/workspaces';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {getCashExpenseReimbursableMode, isBillableByDefault} from '@src/libs/workspaces/PolicyUtils';
import {useFieldMarks} from '../entries/useFieldMarks';
import {EXPENSE_RULES} from './texts';
import {useRules} from './useRules';

/**
 * A limit can be absent in two ways, undefined or the constant that stands for disabled. Zero
 * counts as a limit here. The type guard also lets the age be passed on as a number without
 * another check.
 */
const isLimit = (value: number | undefined): value is number => value !== undefined && value !== CONST.DISABLED_MAX_EXPENSE_VALUE;

/** The limits and defaults of single expenses. */
export function IndividualExpenseRulesSection() {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const consult = useRule();
    const {policyID, policy, categoriesPageLink, tagsPageLink} = useRules();
    const marksOf = useFieldMarks(policy);
    // Gives undefined for no limit, which leaves the row without a value instead of printing the
    // disabled constant as money.
    const amountText = (amount: number | undefined) =>
        isLimit(amount) ? consult(() => convertToDisplayString(amount, policy?.outputCurrency)) : undefined;
    // May give no mode, in which case the row stays without a value and no translation key is
    // built from it.
    const cashMode = getCashExpenseReimbursableMode(policy);
    // The kinds come from the constants and not from the policy's own object, because that object
    // also holds pendingFields, which is no kind of expense. This also fixes the order in which
    // they are listed.
    const prohibited = Object.values(CONST.POLICY.PROHIBITED_EXPENSES).filter((kind) => policy?.prohibitedExpenses?.[kind]);
    // Zero is treated differently by row. A receipt amount of 0 is shown as an amount, while a
    // maximum expense of 0 becomes undefined first and so reads as no limit. For prohibited
    // expenses, the first pending action found among the kinds is set after the marks, so a change
    // to a single kind marks the whole row.
    const settings: Settings = [
        {
            label: translate(`${EXPENSE_RULES}.receiptRequiredAmount`),
            value: amountText(policy?.maxExpenseAmountNoReceipt),
            route: ROUTES.RULES_RECEIPT_REQUIRED_AMOUNT.getRoute(policyID),
            ...marksOf('maxExpenseAmountNoReceipt'),
        },
        {
            label: translate(`${EXPENSE_RULES}.maxExpenseAmount`),
            value: amountText(policy?.maxExpenseAmount || undefined),
            route: ROUTES.RULES_MAX_EXPENSE_AMOUNT.getRoute(policyID),
            ...marksOf('maxExpenseAmount'),
        },
        {
            label: translate(`${EXPENSE_RULES}.maxExpenseAge`),
            value: isLimit(policy?.maxExpenseAge)
                ? translate(`${EXPENSE_RULES}.maxExpenseAgeDays`, {count: policy.maxExpenseAge})
                : undefined,
            route: ROUTES.RULES_MAX_EXPENSE_AGE.getRoute(policyID),
            ...marksOf('maxExpenseAge'),
        },
        {
            label: translate(`${EXPENSE_RULES}.cashExpenseDefault`),
            value: cashMode && translate(`${EXPENSE_RULES}.${cashMode}`),
            route: ROUTES.RULES_REIMBURSABLE_DEFAULT.getRoute(policyID),
            ...marksOf('defaultReimbursable'),
        },
        {
            label: translate(`${EXPENSE_RULES}.billableDefault`),
            value: translate(`${EXPENSE_RULES}.${isBillableByDefault(policy) ? 'billable' : 'nonBillable'}`),
            route: ROUTES.RULES_BILLABLE_DEFAULT.getRoute(policyID),
            ...marksOf('defaultBillable'),
        },
        {
            label: translate(`${EXPENSE_RULES}.prohibitedExpenses`),
            value: prohibited.map((kind) => translate(`${EXPENSE_RULES}.${kind}`)).join(', '),
            route: ROUTES.RULES_PROHIBITED_DEFAULT.getRoute(policyID),
            ...marksOf('prohibitedExpenses'),
            pendingAction: Object.values(policy?.prohibitedExpenses?.pendingFields ?? {}).find(Boolean),
        },
        {
            label: translate(`${EXPENSE_RULES}.eReceipts`),
            explanation: <MarkdownMessage text={translate(`${EXPENSE_RULES}.eReceiptsHint`)} style={styles.textLabelSupporting} />,
            isOn: !!policy?.eReceipts,
            disabled: policy?.outputCurrency !== CONST.CURRENCY.USD && !policy?.eReceipts,
            // Outside US dollars the switch is disabled only while it is off. A workspace that
            // already has eReceipts on can therefore still turn them off, but then can't turn them
            // on again in that currency.
            onToggle: (isOn: boolean) => setWorkspaceEReceiptsEnabled(policyID, isOn),
            ...marksOf('eReceipts'),
        },
        {
            label: translate(`${EXPENSE_RULES}.attendeeTracking`),
            explanation: translate(`${EXPENSE_RULES}.attendeeTrackingHint`),
            isOn: !!policy?.isAttendeeTrackingEnabled,
            // Unlike the rows above, the switches have no page of their own and save at once.
            onToggle: (isOn: boolean) => setPolicyAttendeeTrackingEnabled(policyID, isOn),
            ...marksOf('isAttendeeTrackingEnabled'),
        },
    ];
    // The links to categories and tags are put into the translated HTML, so the sentence can place
    // them where each language needs them.
    const subtitle = (
        <RenderHTML
            html={translateHTML(`${EXPENSE_RULES}.subtitle`, {categoriesPageLink, tagsPageLink})}
            style={styles.textLabelSupporting}
        />
    );
    return (
        <Section title={translate(`${EXPENSE_RULES}.title`)} subtitle={subtitle}>
            <SettingsList settings={settings} />
        </Section>
    );
}

/*
 * Builds the rows below the amount and the recipient: measures, merchant, description, date,
 * category, tags, tax, attendees, report, receipt and switches. One record holds a row or a falsy
 * value for each field, and its order is the order on screen. Conditions drawn from the flow's
 * type and action, the kind of expense and the workspace's settings decide which rows appear and
 * which are labelled as required. Rows lead to their steps through getStepOpener, while the
 * switches write to the draft directly. The row that the current fault concerns is marked through
 * markIf with the ref from the caller.
 */
import {Fragment} from 'react';
import type {ReactNode, Ref} from 'react';
import {SettingRow} from '@src/components/lists/SettingRow';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import CONST from '@src/constants/CONST';
import {EXPENSE_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import ROUTES from '@src/constants/ROUTES';
import {useDraftReport} from '@src/hooks/expenses/useDraftReport';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {setMoneyRequestBillable, setMoneyRequestReimbursable} from '@src/libs/actions/expenses/draft';
import {hasStaleTax, isMerchantRequired} from '@src/libs/expenses/flow';
import type {ConfirmFault} from '@src/libs/expenses/flow';
import {
    getCategory,
    getDescription,
    getFormattedCreated,
    getTagForDisplay,
    getTaxName,
    hasReceiptSource,
    isDistanceRequest,
    isMerchantMissing,
    isPerDiemRequest,
    isTaxTracked,
    isUnreported,
    listAttendees,
} from '@src/libs/expenses/TransactionUtils';
import type {SwitchField} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReportName} from '@src/libs/reports/ReportUtils';
import {isCategoryDescriptionRequired} from '@src/libs/workspaces/CategoryUtils';
import {
    getDecodedCategoryName,
    getFixedReimbursable,
    getTagListLabel,
    getTagLists,
    hasEnabledOptions,
    isCorporatePolicy,
    tracksAttendees,
} from '@src/libs/workspaces/PolicyUtils';
import {getTagVisibility, hasEnabledTags} from '@src/libs/workspaces/TagOptionListUtils';
import type {PlainField} from '@src/types/lodex/expenses/Transaction';
import type {Step} from '../useStep';
import {getStepOpener} from './getStepOpener';
import {markIf} from './markIf';
import {DistanceRows, PerDiemRows} from './MeasureRows';

const {ACTION, TYPE} = CONST.IOU;
const {MONTH_DAY_ABBR_FORMAT, MONTH_DAY_YEAR_ABBR_FORMAT} = CONST.DATE;

/**
 * Shared by the rows that can be at fault, the recipient's among them.
 */
export interface RowsProps {
    step: Step;
    /**
     * Each row compares this with the faults it answers for and ignores the others.
     */
    fault: ConfirmFault | undefined;
    /**
     * Passed down unchanged, and attached by markIf to the row at fault.
     */
    faultyRow: Ref<HTMLDivElement>;
}

/** The day, and the year unless it is this one: an expense may lie ahead too. */
function getShownDate(expense: Step['expense']): string {
    // Both sides are compared as text, and the current year comes from the device's clock. Seen in
    // 2024, an expense of 2023 gets its year and so does one dated 2025, while one of 2024 shows
    // only month and day.
    const isThisYear = getFormattedCreated(expense, 'yyyy') === String(new Date().getFullYear());
    return getFormattedCreated(expense, isThisYear ? MONTH_DAY_ABBR_FORMAT : MONTH_DAY_YEAR_ABBR_FORMAT);
}

/** A workspace's demands hold only for what is sent to it, and not for its own invoices. */
const isSentToWorkspace = ({params: {iouType}}: Step) => iouType !== TYPE.TRACK && iouType !== TYPE.INVOICE;

/**
 * Shows the category, or nothing where there is none to show or choose. It is a component of its
 * own because its press may have to pass through the choice of a default workspace first.
 */
function CategoryRow({step, fault, faultyRow}: RowsProps) {
    const {expense, policy, categories, needsDefaultWorkspace} = step;
    const {translate} = useLocalize();
    const category = getDecodedCategoryName(getCategory(expense));
    // All three conditions must hold to hide the row. A category that is already set stays visible
    // even if the workspace has turned categories off, and a user who still needs a default
    // workspace sees the row although there are no categories to offer yet.
    if (!needsDefaultWorkspace && !category && !(policy?.areCategoriesEnabled && hasEnabledOptions(categories))) {
        return null;
    }
    const openCategory = () => {
        // The address is fetched rather than an opener, because it may have to travel inside
        // another one: without a default workspace, the page that sets it opens and receives the
        // category step's address.
        const address = getStepOpener(step).getAddress(ROUTES.MONEY_REQUEST_STEP_CATEGORY);
        Navigation.navigate(needsDefaultWorkspace ? ROUTES.SET_DEFAULT_WORKSPACE.getRoute(address) : address);
    };
    return (
        <SettingRow
            label={translate('common.category')}
            value={category}
            rightLabel={isSentToWorkspace(step) && policy?.requiresCategory && !category ? translate('common.required') : undefined}
            {...markIf(fault === 'iou.error.invalidCategoryLength', faultyRow)}
            onPress={openCategory}
        />
    );
}

/**
 * Draws one row for each of the workspace's tag lists that is to be shown. A list's position is
 * its level, and the same number finds its visibility, its part of the expense's tag and its step.
 */
function TagRows({step, fault, faultyRow}: RowsProps) {
    const {expense, policy, tags} = step;
    const {translate} = useLocalize();
    const tagLists = getTagLists(tags);
    // The answer is indexed by level in parallel with the tag lists. That is why hidden lists are
    // skipped while mapping below and not filtered out beforehand, which would shift the levels
    // after them.
    const levels = getTagVisibility({
        shouldShowTags: !!policy?.areTagsEnabled && hasEnabledTags(tagLists),
        policy,
        policyTags: tags,
        transaction: expense,
    });
    return tagLists.map(({name}, level) => {
        // With a single list the tag is read whole, without a level. With two or more, each row
        // reads only its own part.
        const value = getTagForDisplay(expense, tagLists.length > 1 ? level : undefined);
        // The fault does not say which level it means, so it counts for each list that has a
        // value. An empty list cannot hold a tag that is too long or out of policy.
        const isFaulty = !!value && (fault === 'violations.tagOutOfPolicy' || fault === 'iou.error.invalidTagLength');
        const isMissing = isSentToWorkspace(step) && !!levels[level]?.isTagRequired && !value;
        return (
            levels[level]?.shouldShow && (
                <SettingRow
                    key={name}
                    label={getTagListLabel(name, translate)}
                    value={value}
                    numberOfLinesTitle={2}
                    rightLabel={isMissing ? translate('common.required') : undefined}
                    {...markIf(isFaulty, faultyRow)}
                    onPress={getStepOpener(step).open({
                        // The level belongs between the type and the ids in this address, so the
                        // first two values are taken apart from the rest before it is put in.
                        getRoute: (action, iouType, ...ids) => ROUTES.MONEY_REQUEST_STEP_TAG.getRoute(action, iouType, level, ...ids),
                    })}
                />
            )
        );
    });
}

/**
 * Shows the report that the expense will go to. It is a separate component so that the draft
 * report is looked up only when this row is drawn.
 */
function ReportRow({step}: Pick<RowsProps, 'step'>) {
    const {expense} = step;
    const {translate} = useLocalize();
    const consult = useRule();
    const report = useDraftReport(expense);
    // Without a report to name, the row announces a new one. An expense that is deliberately
    // unreported overrides either name when the value is drawn.
    const name = report ? consult(() => getReportName(report)) : translate('iou.newReport');
    return (
        <SettingRow
            label={translate('iou.report')}
            value={isUnreported(expense) ? translate('common.unreported') : name}
            onPress={getStepOpener(step).open(ROUTES.MONEY_REQUEST_STEP_REPORT)}
        />
    );
}

/** The values of an expense below its amount and recipient; which there are depends on its kind and its workspace. */
export function MoneyRequestConfirmationListFooter({step, fault, faultyRow, isToBeScanned}: RowsProps & {isToBeScanned: boolean}) {
    const {expense, params, policy, categories} = step;
    const {transactionID, category, currency} = expense;
    const {action, iouType} = params;
    const {translate} = useLocalize();
    const consult = useRule();
    const {open} = getStepOpener(step);
    const [isDistance, isPerDiem] = [isDistanceRequest(expense), isPerDiemRequest(expense)];
    // Narrower than being neither distance nor per diem: a receipt that is still to be scanned is
    // left out too, since its merchant comes from the scan. The merchant row and the row for
    // adding a receipt depend on this.
    const isTyped = !isDistance && !isPerDiem && !isToBeScanned;
    // A submission to a workspace chat, judged by the first participant. Attendees, the report and
    // the reimbursable switch are offered only for this.
    const isClaim = iouType === TYPE.SUBMIT && !!expense.participants?.[0]?.isPolicyExpenseChat;
    // A merchant that counts as missing is shown as empty, whatever text the expense holds, so
    // that the row can ask for one.
    const [merchant, description] = [isMerchantMissing(expense) ? '' : expense.merchant, getDescription(expense)];
    const requiredIf = (isRequired: boolean) => (isRequired ? translate('common.required') : undefined);
    // A switch has no step of its own: toggling it saves the new value to the draft under this
    // transaction's id. A field that is not set yet shows as off.
    const drawSwitch = (field: SwitchField, save: typeof setMoneyRequestBillable) => (
        <SwitchRow label={translate(EXPENSE_FIELDS[field].label)} isOn={!!expense[field]} onToggle={(isOn) => save(transactionID, isOn)} />
    );
    // The order of the keys is the order on screen, and the record's type makes the compiler ask
    // for an entry for each plain field. Tax rows on a distance expense can be read but not
    // pressed. The reimbursable switch appears only where the policy does not fix the value, and
    // the billable one only where the policy says outright that the field is not disabled; a
    // missing policy or setting hides it.
    const rows: Record<PlainField | 'measures' | 'created' | 'tax' | 'report' | 'receipt', ReactNode> = {
        measures: (
            <>
                {isDistance && <DistanceRows step={step} />}
                {isPerDiem && <PerDiemRows step={step} />}
            </>
        ),
        merchant: isTyped && (
            <SettingRow
                label={translate('common.merchant')}
                value={merchant}
                rightLabel={requiredIf(!merchant && isMerchantRequired(expense, iouType))}
                {...markIf(fault === 'iou.error.invalidMerchant', faultyRow)}
                onPress={open(ROUTES.MONEY_REQUEST_STEP_MERCHANT)}
            />
        ),
        comment: (
            <SettingRow
                label={translate('common.description')}
                value={description}
                numberOfLinesTitle={2}
                rightLabel={requiredIf(
                    isSentToWorkspace(step) && !description && isCategoryDescriptionRequired(categories, category, policy?.areRulesEnabled),
                )}
                onPress={open(ROUTES.MONEY_REQUEST_STEP_DESCRIPTION)}
            />
        ),
        created: !isToBeScanned && !isPerDiem && (
            <SettingRow
                label={translate('common.date')}
                value={consult(() => getShownDate(expense))}
                onPress={open(ROUTES.MONEY_REQUEST_STEP_DATE)}
            />
        ),
        category: <CategoryRow {...{step, fault, faultyRow}} />,
        tag: <TagRows {...{step, fault, faultyRow}} />,
        tax: isTaxTracked(policy, expense) && (
            <>
                <SettingRow
                    label={policy?.taxRates?.name || translate('iou.taxRate')}
                    value={consult(() => getTaxName(policy, expense))}
                    rightLabel={requiredIf(hasStaleTax(expense, policy))}
                    {...markIf(fault === 'violations.taxOutOfPolicy', faultyRow)}
                    onPress={isDistance ? undefined : open(ROUTES.MONEY_REQUEST_STEP_TAX_RATE)}
                />
                {!isToBeScanned && (
                    <SettingRow
                        label={translate('iou.taxAmount')}
                        value={consult(() => convertToDisplayString(expense.taxAmount, currency))}
                        onPress={isDistance ? undefined : open(ROUTES.MONEY_REQUEST_STEP_TAX_AMOUNT)}
                    />
                )}
            </>
        ),
        attendees: isClaim && isCorporatePolicy(policy) && tracksAttendees(policy) && !isPerDiem && (
            <SettingRow
                label={translate('iou.attendees')}
                value={consult(() => listAttendees(expense.comment?.attendees))}
                onPress={open(ROUTES.MONEY_REQUEST_ATTENDEE)}
            />
        ),
        report: isClaim && (action === ACTION.CREATE || action === ACTION.SUBMIT) && <ReportRow step={step} />,
        receipt: isTyped && action === ACTION.CREATE && iouType !== TYPE.SPLIT && !hasReceiptSource(expense) && (
            <SettingRow label={translate('receipt.addReceipt')} onPress={open(ROUTES.MONEY_REQUEST_STEP_SCAN)} />
        ),
        reimbursable: isClaim && getFixedReimbursable(policy) === undefined && drawSwitch('reimbursable', setMoneyRequestReimbursable),
        billable: policy?.disabledFields?.defaultBillable === false && drawSwitch('billable', setMoneyRequestBillable),
    };
    // The field's name serves as the key, so a row keeps its identity while others appear or
    // vanish. Entries that are false or undefined draw nothing.
    return Object.entries(rows).map(([name, row]) => <Fragment key={name}>{row}</Fragment>);
}

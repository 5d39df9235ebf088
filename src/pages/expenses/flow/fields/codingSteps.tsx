/*
 * Lets the user code an expense, from its category and tags to its tax and mileage rate. Each body
 * reads the current value from the step, offers what the workspace allows, and hands the choice to
 * the step's save. That call takes the changed fields and two writers, toDraft for a draft and
 * toExpense for an expense that is edited. Tax depends on the other values, so choosing a tax rate
 * works out the tax amount again, and choosing a distance rate works out both code and amount for
 * an existing expense.
 */
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {SearchableChoices} from '@src/components/lists/SearchableChoices';
import {WorkspaceCategoryList} from '@src/components/workspaces/CategorySelector';
import {WorkspaceTaxRateList} from '@src/components/workspaces/WorkspaceTaxRateList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useUnreadableReceiptRestart} from '@src/hooks/expenses/useUnreadableReceiptRestart';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {
    setDraftTag,
    setMoneyRequestCategory,
    setMoneyRequestDistanceRate,
    setMoneyRequestTaxAmount,
    setMoneyRequestTaxRate,
} from '@src/libs/actions/expenses/draft';
import {
    updateMoneyRequestCategory,
    updateMoneyRequestDistanceRate,
    updateMoneyRequestTag,
    updateMoneyRequestTaxAmount,
    updateMoneyRequestTaxRate,
} from '@src/libs/actions/expenses/edit';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {getTaxOf} from '@src/libs/expenses/flow';
import {
    getAmount,
    getCurrency,
    getDefaultTaxCode,
    getRateID,
    getShownTaxCode,
    getTag,
    getTagArrayFromName,
    getTaxAmount,
    isTaxTracked,
} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {getTagListLabel, getTagLists, getTagsBelow, isCategoryMissing, isMultiLevelTags} from '@src/libs/workspaces/PolicyUtils';
import {getTagListSections, replaceTagLevel} from '@src/libs/workspaces/TagOptionListUtils';
import {AmountEntry} from '../AmountEntry';
import {defineStep} from '../defineStep';
import type {Step, StepBodyProps} from '../useStep';

function Hint({text}: {text: string}) {
    const styles = useThemeStyles();
    return <Text style={[styles.ph5, styles.pb3, styles.textSupporting]}>{text}</Text>;
}

/** Choosing the category again takes it off, as with a tag. */
function CategoryStep({step: {expense, params, policy, save}}: StepBodyProps) {
    const {action, iouType, transactionID, reportID, backTo} = params;
    const {translate} = useLocalize();
    const current = isCategoryMissing(expense.category) ? undefined : expense.category;
    const choose = (name: string) => {
        // Categorizing without an address to return to is a step forward, not an edit. The choice
        // goes straight to the draft and the confirmation opens. This returns before the
        // comparison with the current category, so choosing that one again keeps it here.
        if (action === CONST.IOU.ACTION.CATEGORIZE && !backTo) {
            setMoneyRequestCategory(transactionID, name, policy?.id);
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, iouType, transactionID, reportID));
            return;
        }
        const category = name === current ? '' : name;
        save(
            {category},
            {
                toDraft: (id) => setMoneyRequestCategory(id, category, policy?.id),
                toExpense: (...ids) => updateMoneyRequestCategory(...ids, category, policy),
            },
        );
    };
    return (
        <>
            <Hint text={translate('iou.categorySelection')} />
            <WorkspaceCategoryList policyID={policy?.id} selectedCategory={current} onSubmit={choose} />
        </>
    );
}

/**
 * The level comes from the route as text and counts from 0. A missing or non-numeric value gives
 * NaN, which falls back to 0: "2" gives 2, undefined gives 0.
 */
const getLevel = ({params}: Step) => Number(params.orderWeight) || 0;

function TagStep({step}: StepBodyProps) {
    const {expense, policy, tags, save} = step;
    const {translate, localeCompare} = useLocalize();
    const [recentTags] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_RECENTLY_USED_TAGS}${policy?.id}`);
    const level = getLevel(step);
    const lists = getTagLists(tags);
    // Undefined when the route names a level that the workspace doesn't have, which is why the
    // list is read with optional chaining below.
    const list = lists[level];
    const hasLevels = isMultiLevelTags(tags);
    const current = getTag(expense, hasLevels ? level : undefined);
    // The tags of the levels before this one, which decide what can be offered here. At level 2
    // these are the first two parts of the tag; at level 0 there are none.
    const chosenAbove = getTagArrayFromName(getTag(expense)).slice(0, level);
    const offered = getTagsBelow(list?.tags, chosenAbove).filter(({enabled}) => enabled);

    const choose = (name: string) => {
        const value = name === current ? '' : name;
        // An expense keeps the tags of its levels together in one value. With levels, the choice
        // is therefore worked into the whole tag; saving the bare name would lose the other
        // levels.
        const tag = hasLevels ? replaceTagLevel(getTag(expense), value, level, lists) : value;
        save({tag}, {toDraft: (id) => setDraftTag(id, tag, policy?.id), toExpense: (...ids) => updateMoneyRequestTag(...ids, tag, policy)});
    };
    // A tag can turn up under more than one title, so the title goes into its key: Travel under
    // Recent becomes "Recent Travel". The selected row keeps its bare key because the list
    // compares it with selectedKey, which is the plain tag. The tag itself moves to name, and that
    // is what choose receives.
    const getSections = (searchValue: string) =>
        getTagListSections({
            tags: offered,
            localeCompare,
            translate,
            searchValue,
            recentlyUsedTags: recentTags?.[list?.name ?? ''],
            selectedOptions: current ? [{name: current}] : [],
        })
            // The chosen tag can be taken off even when it is no longer offered.
            .map(({title, data}) => ({
                title,
                data: data.map((row) => ({
                    ...row,
                    name: row.keyForList,
                    keyForList: row.isSelected ? row.keyForList : `${title} ${row.keyForList}`,
                    isDisabled: row.isDisabled && !row.isSelected,
                })),
            }));
    return (
        <>
            <Hint text={translate('iou.tagSelection')} />
            <SearchableChoices getSections={getSections} count={offered.length} selectedKey={current} onSelect={({name}) => choose(name)} />
        </>
    );
}

/**
 * The tax on the expense's present amount at the given code. The result can be negative, and the
 * tax amount page takes the sign of what it saves from it.
 */
const getTaxIn = ({expense, policy, isOnExpenseReport}: Step, taxCode: string | undefined) =>
    getTaxOf(policy, expense, taxCode, getAmount(expense, isOnExpenseReport, false, true), getCurrency(expense));

function TaxRateStep({step}: StepBodyProps) {
    const {expense, params, policy, save} = step;
    const consult = useRule();
    useUnreadableReceiptRestart(expense, params.reportID, params.iouType, params.action);
    const choose = (taxCode: string) => {
        // The tax amount follows from the new rate, so one that was typed earlier is replaced.
        const changes = {taxCode, taxAmount: getTaxIn(step, taxCode)};
        save(changes, {
            // A draft takes the code and the amount in separate writes, and both are needed, or
            // the draft would pair the new rate with the old tax. An existing expense gets them in
            // one call.
            toDraft: (id) => {
                setMoneyRequestTaxRate(id, taxCode);
                setMoneyRequestTaxAmount(id, changes.taxAmount);
            },
            toExpense: (transactionID, threadID) =>
                updateMoneyRequestTaxRate({...changes, transactionID, optimisticReportActionID: threadID, policy}),
        });
    };
    return (
        <WorkspaceTaxRateList
            policy={policy}
            transaction={expense}
            selectedTaxCode={consult(() => getShownTaxCode(policy, expense))}
            onSubmit={choose}
        />
    );
}

function TaxAmountStep({step}: StepBodyProps) {
    const {expense, policy, isOnExpenseReport, goBack, save} = step;
    const {translate} = useLocalize();
    const consult = useRule();
    const currency = getCurrency(expense);
    const current = Math.abs(getTaxAmount(expense, isOnExpenseReport));
    // The highest tax that can be entered: the tax at the expense's own code, or at the default
    // code when it has none.
    const most = consult(() => getTaxIn(step, expense.taxCode || getDefaultTaxCode(policy, expense)));
    // The field works with positive numbers, and the sign comes back here. With a limit of -500,
    // typing 300 passes the check against 500 and saves -300, while typing 600 shows the error.
    const saveTax = (typed: number) => {
        const taxAmount = most < 0 ? -typed : typed;
        save(
            {taxAmount},
            {
                toDraft: (id) => setMoneyRequestTaxAmount(id, taxAmount),
                toExpense: (...ids) => updateMoneyRequestTaxAmount(...ids, taxAmount, policy),
            },
        );
    };
    return (
        <AmountEntry
            amount={current}
            currency={currency}
            label={translate('iou.taxAmount')}
            getError={(typed) =>
                typed > Math.abs(most)
                    ? translate('iou.error.invalidTaxAmount', {amount: convertToDisplayString(Math.abs(most), currency)})
                    : undefined
            }
            onSubmit={(typed) => (typed === current ? goBack() : saveTax(typed))}
        >
            {(submit) => <Button success large pressOnEnter text={translate('common.save')} onPress={() => submit()} />}
        </AmountEntry>
    );
}

function DistanceRateStep({step: {expense, policy, isEditing, goBack, save}}: StepBodyProps) {
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    // What is not filed yet has the price of its rate anyway. Else that can be chosen for a drive with another one.
    const isPricedOtherwise = isEditing && consult(() => DistanceRequestUtils.isPricedOtherwise({transaction: expense, policy}));
    // With no current rate, no row is selected. Choosing the rate that the expense already names
    // then counts as a change and saves it, where a selected row would just go back.
    const currentID = isPricedOtherwise ? undefined : getRateID(expense);
    const rows = consult(() =>
        Object.entries(DistanceRequestUtils.getMileageRates(policy, false, currentID)).map(
            ([keyForList, {name = '', unit, rate, currency}]) => ({
                keyForList,
                text: name,
                alternateText: DistanceRequestUtils.getRateForDisplay(unit, rate, currency, translate),
                isSelected: keyForList === currentID,
            }),
        ),
    ).toSorted((one, other) => localeCompare(one.text, other.text));
    const choose = (customUnitRateID: string) => {
        // A copy with the new rate, as the tax lookups read the rate from the transaction they are
        // given. With the original expense they would answer for the old rate.
        const repriced = {...expense, comment: {...expense.comment, customUnit: {...expense.comment?.customUnit, customUnitRateID}}};
        // Both stay undefined when tax isn't tracked for the repriced expense. They go to the
        // existing expense only; the draft's writer gets just the rate and the policy.
        const taxCode = isTaxTracked(policy, repriced) ? getDefaultTaxCode(policy, repriced) : undefined;
        const taxAmount = taxCode ? getTaxOf(policy, repriced, taxCode, 0, getCurrency(expense)) : undefined;
        save(
            {customUnitRateID},
            {
                toDraft: (id) => setMoneyRequestDistanceRate(id, customUnitRateID, policy),
                toExpense: (...ids) =>
                    updateMoneyRequestDistanceRate(...ids, customUnitRateID, policy, undefined, undefined, taxAmount, taxCode),
            },
        );
    };
    // Choosing the selected rate again leaves without saving. It doesn't take the rate off, unlike
    // choosing a category or tag again.
    return (
        <>
            <Hint text={translate('iou.chooseARate')} />
            <SearchableChoices
                getSections={(searchText) => [{data: tokenizedSearch(rows, searchText, ({text}) => [text])}]}
                count={rows.length}
                selectedKey={currentID}
                onSelect={({keyForList, isSelected}) => (isSelected ? goBack() : choose(keyForList))}
            />
        </>
    );
}

export const IOURequestStepCategory = defineStep('common.category', CategoryStep);
/**
 * A multi-level tag page is titled after the list of its level. The title is worked out only when
 * there is a step, so the route and tags can be read here.
 */
export const IOURequestStepTag = defineStep((step) => getTagListLabel(getTagLists(step.tags)[getLevel(step)]?.name), TagStep);
export const IOURequestStepTaxRatePage = defineStep('iou.taxRate', TaxRateStep);
export const IOURequestStepTaxAmount = defineStep('iou.taxAmount', TaxAmountStep);
export const IOURequestStepDistanceRate = defineStep('common.rate', DistanceRateStep);

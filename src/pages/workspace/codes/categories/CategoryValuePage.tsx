/*
 * Holds the panes for single values of a category in one component, and picks one by the pane that
 * useCategories reports. The text values share the props that textOf builds, while the tax rate,
 * the receipt amount and the approver have choice panes of their own. Each pane gets the same
 * frame, which carries the loading and blocking state and the way back, and passes its result to
 * the action for that value.
 */
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import {TextPane} from '@src/components/workspaces/TextPane';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {
    removePolicyCategoryReceiptsRequired,
    setPolicyCategoryApprover,
    setPolicyCategoryGLCode,
    setPolicyCategoryPayrollCode,
    setPolicyCategoryReceiptsRequired,
    setPolicyCategoryTax,
    setWorkspaceCategoryDescriptionHint,
} from '@src/libs/actions/workspaces';
import {formatRequireReceiptsOverText} from '@src/libs/workspaces/CategoryUtils';
import {getCategoryDefaultTaxRate, getNameLengthError} from '@src/libs/workspaces/PolicyUtils';
import {TaxChoicePane} from '@src/pages/workspace/entries/TaxChoicePane';
import {ApproverPane} from '../ApproverPane';
import {useCategories} from './useCategories';

const RULES = 'workspace.rules.categoryRules';
/** Stands for "no amount of its own" among the amounts above which a category needs receipts. */
const WORKSPACE_AMOUNT = -1;

/** Changes one of the codes or rules of a category. */
export default function CategoryValuePage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, categoryName, category, shownName, frame: access, pane} = useCategories();
    // The panes share this one test ID, so a test has to tell them apart by their title or
    // content.
    const frame = {...access, testID: 'CategoryValuePage'};
    // Pairs a field with the action that stores it. The type of save is taken from the GL code
    // action, so any other action passed here must accept the same arguments: policy, category
    // name and text.
    const textOf = (field: 'GL Code' | 'Payroll Code' | 'commentHint', save: typeof setPolicyCategoryGLCode) => {
        // A field that is not set is treated as empty text, which gives the input a string and
        // makes the comparison on saving work.
        const value = category?.[field] ?? '';
        return {
            ...frame,
            value,
            getError: (text: string) => getNameLengthError(text, CONST.MAX_LENGTH_256),
            // Unchanged text is not sent. With nothing stored, saving an empty text does nothing;
            // with "A1" stored, an empty text differs and is saved, which is how a code is
            // cleared.
            onSave: (text: string) => text !== value && save(policyID, categoryName, text),
        };
    };
    switch (pane) {
        case 'CATEGORY_GL_CODE':
            return <TextPane {...textOf('GL Code', setPolicyCategoryGLCode)} title={translate('workspace.categories.glCode')} />;
        case 'CATEGORY_PAYROLL_CODE':
            return (
                <TextPane {...textOf('Payroll Code', setPolicyCategoryPayrollCode)} title={translate('workspace.categories.payrollCode')} />
            );
        case 'CATEGORY_DESCRIPTION_HINT':
            return (
                <TextPane
                    {...textOf('commentHint', setWorkspaceCategoryDescriptionHint)}
                    title={translate(`${RULES}.descriptionHint`)}
                    description={translate(`${RULES}.descriptionHintDescription`, {categoryName: shownName})}
                    label={translate(`${RULES}.descriptionHintLabel`)}
                    input={{hint: translate(`${RULES}.descriptionHintSubtitle`)}}
                />
            );
        // A policy without expense rules passes an empty list, so the lookup works with the
        // category name and the default tax code alone.
        case 'CATEGORY_DEFAULT_TAX_RATE':
            return (
                <TaxChoicePane
                    {...frame}
                    title={translate(`${RULES}.defaultTaxRate`)}
                    value={getCategoryDefaultTaxRate(policy?.rules?.expenseRules ?? [], categoryName, policy?.taxRates?.defaultExternalID)}
                    onSelect={(code) => setPolicyCategoryTax(policyID, categoryName, code)}
                />
            );
        // The choices are the workspace amount, the disabled value and 0. A category without an
        // amount of its own selects -1, and choosing -1 removes the stored amount, so the marker
        // is never saved. A stored 0 is a real choice and stays selected, because ?? replaces just
        // null and undefined; with || it would show as the workspace amount.
        case 'CATEGORY_REQUIRE_RECEIPTS_OVER':
            return (
                <SettingChoiceScreen
                    {...frame}
                    title={translate(`${RULES}.requireReceiptsOver`)}
                    choices={consult(() =>
                        [WORKSPACE_AMOUNT, CONST.DISABLED_MAX_EXPENSE_VALUE, 0].map((value) => ({
                            value,
                            text: formatRequireReceiptsOverText(translate, policy, value),
                        })),
                    )}
                    value={category?.maxAmountNoReceipt ?? WORKSPACE_AMOUNT}
                    onSelect={(amount) =>
                        amount === WORKSPACE_AMOUNT
                            ? removePolicyCategoryReceiptsRequired(policyID, categoryName)
                            : setPolicyCategoryReceiptsRequired(policyID, categoryName, amount)
                    }
                />
            );
        // A pane that no case above names ends up here, so a new pane needs its own case or it
        // will show the approver.
        default:
            return <ApproverPane {...frame} field="category" name={categoryName} setApprover={setPolicyCategoryApprover} />;
    }
}

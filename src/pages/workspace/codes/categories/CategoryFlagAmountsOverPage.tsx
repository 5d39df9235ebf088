/*
 * Edits the amount above which expenses of a category are flagged, together with the type of that
 * limit. AmountPane handles the amount, and the type chosen below it stays in local state until
 * the amount is saved. Both then go out in one action, so picking a type alone stores nothing.
 */
import {useState} from 'react';
import {View} from '@src/components/controls/View';
import {ChoiceInput} from '@src/components/forms/ChoiceInput';
import {AmountPane} from '@src/components/workspaces/AmountPane';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {setPolicyCategoryMaxAmount} from '@src/libs/actions/workspaces';
import {getLimitText} from '@src/pages/workspace/entries/getLimitText';
import {useCategories} from './useCategories';

const RULES = 'workspace.rules.categoryRules';
const {EXPENSE, DAILY} = CONST.POLICY.EXPENSE_LIMIT_TYPES;

/** Above which amount the expenses of a category are flagged, and whether each counts by itself. */
export default function CategoryFlagAmountsOverPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, categoryName, category, shownName, frame} = useCategories();
    // Undefined until the user picks a type, which lets the stored type show through even if it
    // arrives after the first render.
    const [chosenType, setChosenType] = useState<typeof EXPENSE | typeof DAILY>();
    // The user's pick wins, then the stored type, then EXPENSE. With DAILY stored and nothing
    // picked this gives DAILY; once EXPENSE is picked it gives EXPENSE, although DAILY is still
    // stored.
    const type = chosenType ?? category?.expenseLimitType ?? EXPENSE;
    // The translation keys are built from the value, so each type needs two texts: one under its
    // value and one under the value followed by Subtitle.
    const choices = [EXPENSE, DAILY].map((value) => ({
        value,
        text: translate(`${RULES}.expenseLimitTypes.${value}`),
        alternateText: translate(`${RULES}.expenseLimitTypes.${value}Subtitle`),
    }));
    // An amount of 0 is passed on as undefined, just like one that is not set.
    return (
        <AmountPane
            {...frame}
            testID="CategoryFlagAmountsOverPage"
            title={translate(`${RULES}.flagAmountsOver`)}
            description={translate(`${RULES}.flagAmountsOverDescription`, {categoryName: shownName})}
            label={translate(`${RULES}.maxAmount`)}
            hint={translate(`${RULES}.flagAmountsOverSubtitle`)}
            value={consult(() => getLimitText(category?.maxExpenseAmount || undefined, policy))}
            onSave={(amount) => setPolicyCategoryMaxAmount(policyID, categoryName, amount, type)}
        >
            <View style={[styles.mhn5, styles.mt2]}>
                <ChoiceInput label={translate('common.type')} choices={choices} value={type} onInputChange={setChosenType} />
            </View>
        </AmountPane>
    );
}

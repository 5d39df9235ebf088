/*
 * Lays out one category as rows that lead to the panes where its values are changed, with switches
 * for what can be changed in place. useCategories supplies the category, the routes and the
 * actions, and useApproverSetting supplies the approver row. The name and the codes come first;
 * the rules follow in a section of their own if the workspace has rules enabled. Values are turned
 * into text here, while the saving of most rows happens on the pane that the route opens.
 */
import {SettingsList} from '@src/components/lists/SettingsList';
import type {Settings} from '@src/components/lists/SettingsList';
import {Section} from '@src/components/screen/Section';
import CONST from '@src/constants/CONST';
import type {codePanes} from '@src/constants/navigation/workspaceLists';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {clearCategoryErrors, setPolicyCategoryDescriptionRequired} from '@src/libs/actions/workspaces';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {formatDefaultTaxRateText, formatRequireReceiptsOverText} from '@src/libs/workspaces/CategoryUtils';
import {getCategoryDefaultTaxRate} from '@src/libs/workspaces/PolicyUtils';
import {findTaxRate} from '@src/libs/workspaces/TaxUtils';
import {EntryPane} from '@src/pages/workspace/entries/EntryPane';
import {getEntryFeedback} from '@src/pages/workspace/entries/getEntryFeedback';
import {ApprovalsHint} from '../ApprovalsHint';
import {useApproverSetting} from '../useApproverSetting';
import {useCategories} from './useCategories';

const RULES = 'workspace.rules.categoryRules';

/** One category of a workspace, with its rules. */
export default function CategorySettingsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, categoryName, category, shownName, isConnected, actions, frame, listRoute, routeTo} = useCategories();
    // As a hook this runs on each render, even when the rules section that shows its row is left
    // out.
    const approver = useApproverSetting(policy, 'category', categoryName, routeTo('CATEGORY_APPROVER', categoryName));
    // The empty object covers a category that is not loaded or not found, so the fields below are
    // simply undefined. The limit type falls back to EXPENSE when none is stored.
    const {pendingFields, maxExpenseAmount, expenseLimitType = CONST.POLICY.EXPENSE_LIMIT_TYPES.EXPENSE} = category ?? {};
    // Builds the part that the rows have in common. The field picks the pending state and the pane
    // picks the route, so the two have to be about the same value: a wrong field would mark the
    // row as pending for someone else's change.
    const rowOf = (field: string, pane: keyof typeof codePanes) => ({
        pendingAction: pendingFields?.[field],
        route: routeTo(pane, categoryName),
    });
    // The lookup gets the rules of the policy, the category's name and the default tax code. When
    // it finds nothing, the empty code goes to findTaxRate, and the row below shows a value just
    // when that returns a rate.
    const taxCode = getCategoryDefaultTaxRate(policy?.rules?.expenseRules ?? [], categoryName, policy?.taxRates?.defaultExternalID) ?? '';
    const tax = findTaxRate(policy, taxCode);
    // The disabled value is a marker and not an amount, so it must not reach the currency
    // formatting. A stored 5000 stays 5000, while the marker becomes undefined and the row shows
    // no value. A limit of 0 also shows none, because the row tests it for truth.
    const limit = maxExpenseAmount === CONST.DISABLED_MAX_EXPENSE_VALUE ? undefined : maxExpenseAmount;
    // A condition that fails leaves false in the list instead of a row, as with the tax rate when
    // tax tracking is off; the Settings type allows for this. The hint is nested in the switch for
    // descriptions, as it belongs to that rule.
    const rules: Settings = [
        {
            label: translate(`${RULES}.requireDescription`),
            isOn: !!category?.areCommentsRequired,
            pendingAction: pendingFields?.areCommentsRequired,
            // This switch saves at once through its action, unlike the rows made with rowOf, which
            // lead to a pane.
            onToggle: (isOn: boolean) => setPolicyCategoryDescriptionRequired(policyID, categoryName, isOn),
            settings: [
                {
                    label: translate(`${RULES}.descriptionHint`),
                    value: category?.commentHint,
                    ...rowOf('commentHint', 'CATEGORY_DESCRIPTION_HINT'),
                },
            ],
        },
        !!policy?.tax?.trackingEnabled && {
            label: translate(`${RULES}.defaultTaxRate`),
            value: tax && formatDefaultTaxRateText(translate, taxCode, tax, policy.taxRates),
            route: routeTo('CATEGORY_DEFAULT_TAX_RATE', categoryName),
        },
        {
            label: translate(`${RULES}.flagAmountsOver`),
            value: limit
                ? `${consult(() => convertToDisplayString(limit, policy?.outputCurrency))} ${CONST.DOT_SEPARATOR} ${translate(`${RULES}.expenseLimitTypes.${expenseLimitType}`)}`
                : undefined,
            ...rowOf('maxExpenseAmount', 'CATEGORY_FLAG_AMOUNTS_OVER'),
        },
        {
            label: translate(`${RULES}.requireReceiptsOver`),
            value: consult(() => formatRequireReceiptsOverText(translate, policy, category?.maxAmountNoReceipt)),
            ...rowOf('maxAmountNoReceipt', 'CATEGORY_REQUIRE_RECEIPTS_OVER'),
        },
        approver,
    ];
    // When an accounting connection exists, spreading false adds nothing to the name row, so it
    // has neither a route nor a pending state and is there just to be read. The codes keep their
    // routes in both cases. The entry key is the stored category name, while the title is the
    // decoded one.
    return (
        <EntryPane
            {...frame}
            testID="CategorySettingsPage"
            title={shownName}
            backButtonRoute={listRoute}
            entryKey={categoryName}
            actions={actions}
            feedback={getEntryFeedback(category, () => clearCategoryErrors(policyID, categoryName))}
            status={{isOn: !!category?.enabled, pendingAction: pendingFields?.enabled}}
            settings={[
                {label: translate('common.name'), value: shownName, ...(!isConnected && rowOf('name', 'CATEGORY_EDIT'))},
                {label: translate('workspace.categories.glCode'), value: category?.['GL Code'], ...rowOf('GL Code', 'CATEGORY_GL_CODE')},
                {
                    label: translate('workspace.categories.payrollCode'),
                    value: category?.['Payroll Code'],
                    ...rowOf('Payroll Code', 'CATEGORY_PAYROLL_CODE'),
                },
            ]}
        >
            {!!policy?.areRulesEnabled && (
                <Section title={translate(`${RULES}.title`)} hasLine style={[styles.mt3, styles.pb2]}>
                    <SettingsList settings={rules} />
                    <ApprovalsHint policy={policy} />
                </Section>
            )}
        </EntryPane>
    );
}

/*
 * Lets the user settle the fields in which the two expenses of a merge disagree. The draft and the
 * pair come from `useMerge`; each conflicting field becomes a radio group with one choice per
 * expense, and a press saves that expense's value for the field into the draft. The component
 * holds no choice in its own state: what is selected is worked out from the draft at each render,
 * so a press shows only once the saved draft has come back through the hook. Continue leads on to
 * the confirmation when no conflict is left open, and otherwise makes the error messages appear.
 */
import {mapValues} from 'es-toolkit';
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import CONST from '@src/constants/CONST';
import {EXPENSE_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import type {PlainTranslationPath} from '@src/languages/types';
import {saveMergeTransactionDraft} from '@src/libs/actions/expenses/mergeTransaction';
import {getMergeChoice, getMergeConflicts, getMergeValues, isMergeChoice} from '@src/libs/expenses/merge';
import type {MergeField} from '@src/libs/expenses/merge';
import {getFormattedCreated, getTagForDisplay, isUnreported, listAttendees} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {lowerCaseNoun} from '@src/libs/formats/Localize';
import type {translateLocal} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReport, getReportName} from '@src/libs/reports/ReportUtils';
import {Parser} from '@src/libs/text/Parser';
import {getDecodedCategoryName} from '@src/libs/workspaces/PolicyUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {MergeChoice} from './MergeChoice';
import {useMerge} from './useMerge';
import type {MergePageProps} from './useMerge';

/**
 * The three entries after the spread replace the labels taken from `EXPENSE_FIELDS`, so they must
 * stay below it. `satisfies` stops the build when a `MergeField` has no label here or a label is
 * not a known translation path.
 */
const LABELS = {
    ...mapValues(EXPENSE_FIELDS, ({label}) => label),
    amount: 'iou.amount',
    created: 'common.date',
    reportID: 'common.report',
} as const satisfies Record<MergeField, PlainTranslationPath>;

/**
 * Turns one field of one expense into the text of its choice. Most cases read the values from
 * `getMergeValues`, while the date, the tag and the test for an unreported expense read the
 * expense itself. The default case returns the value as it is, which compiles only as long as the
 * remaining fields are strings; a new field of another type needs a case of its own.
 */
function getDisplayValue(expense: Transaction, field: MergeField, translate: typeof translateLocal): string {
    const values = getMergeValues(expense);
    switch (field) {
        case 'amount':
            // The amount is shown in its own expense's currency, so equal numbers in two
            // currencies still look different.
            return convertToDisplayString(values.amount, values.currency);
        case 'created':
            return getFormattedCreated(expense, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT);
        case 'category':
            return getDecodedCategoryName(values.category);
        case 'tag':
            return getTagForDisplay(expense);
        case 'comment':
            return Parser.htmlToText(values.comment);
        case 'reimbursable':
        case 'billable':
            // A missing value reads as "no", just as false does.
            return translate(values[field] ? 'common.yes' : 'common.no');
        case 'attendees':
            return listAttendees(values.attendees);
        case 'reportID':
            // The test comes first because an unreported expense has no report whose name could be
            // shown.
            return isUnreported(expense) ? translate('violations.none') : getReportName(getReport(values.reportID));
        default:
            return values[field];
    }
}

/** The fields in which the two expenses disagree, each with both values. */
export default function DetailsReviewPage({route}: MergePageProps) {
    const {transactionID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {draft, pair, isLoading} = useMerge(transactionID);
    // Counts the presses of Continue. While it is 0 no error is shown, and as the key of the
    // footer message it makes React mount that message anew at each failed press.
    const [tries, setTries] = useState(0);
    // The target stands first in each group and the source second. Without a pair the list is
    // empty, and so are the conflicts.
    const expenses = pair ? [pair.target, pair.source] : [];
    // `chosen` is the expense whose value for the field the draft holds, or undefined while
    // neither matches. The conflicts are computed from the present expenses, so a field drops out
    // or comes in when an expense changes while the page is open.
    const conflicts = consult(() =>
        (pair ? getMergeConflicts(pair.target, pair.source).conflictFields : []).map((field) => ({
            field,
            label: translate(LABELS[field]),
            chosen: expenses.find((expense) => isMergeChoice(draft, expense, field)),
        })),
    );
    // Also true for an empty list, so without conflicts the first press of Continue goes on.
    const isComplete = conflicts.every(({chosen}) => chosen);

    const goOn = () => {
        // With three conflicts and two of them chosen, the first press sets this to 1: the footer
        // message and the one under the third group appear, and the page stays. Choosing the third
        // hides both without another press, because their conditions look at the choice as well.
        setTries(tries + 1);
        if (isComplete) {
            Navigation.navigate(ROUTES.MERGE_TRANSACTION_CONFIRMATION_PAGE.getRoute(transactionID, Navigation.getActiveRoute()));
        }
    };
    // `expense === chosen` compares objects, which works because `chosen` was found in the same
    // `expenses` array during this render.
    return (
        <ExpensePane
            testID="DetailsReviewPage"
            title={translate('transactionMerge.detailsPage.header')}
            onBack={() => Navigation.goBack(backTo)}
            isLoading={isLoading}
            isMissing={!pair}
            footer={
                <>
                    {tries > 0 && !isComplete && (
                        <FormHelpMessage key={tries} isAnswer message={translate('transactionMerge.detailsPage.selectAllDetailsError')} />
                    )}
                    <Button large success pressOnEnter text={translate('common.continue')} onPress={goOn} />
                </>
            }
        >
            <ScrollView contentContainerStyle={[styles.ph5, styles.gap3]}>
                <Text style={styles.textSupporting}>
                    {translate(
                        conflicts.length > 0 ? 'transactionMerge.detailsPage.pageTitle' : 'transactionMerge.detailsPage.noDifferences',
                    )}
                </Text>
                {conflicts.map(({field, label, chosen}) => (
                    <View
                        key={field}
                        role="radiogroup"
                        accessibilityLabel={label}
                        style={[styles.highlightBG, styles.borderRadiusComponentNormal, styles.p2]}
                    >
                        <Text style={[styles.textLabelSupporting, styles.ph2, styles.pv1]}>{label}</Text>
                        {expenses.map((expense) => (
                            <MergeChoice
                                key={expense.transactionID}
                                label={consult(() => getDisplayValue(expense, field, translate))}
                                isSelected={expense === chosen}
                                onSelect={() => saveMergeTransactionDraft(transactionID, getMergeChoice(expense, field))}
                            />
                        ))}
                        {tries > 0 && !chosen && (
                            <FormHelpMessage
                                style={[styles.ph2, styles.pb1]}
                                message={
                                    field === 'attendees'
                                        ? translate('transactionMerge.detailsPage.pleaseSelectAttendees')
                                        : translate('transactionMerge.detailsPage.pleaseSelectError', {
                                              field: consult(() => lowerCaseNoun(label)),
                                          })
                                }
                            />
                        )}
                    </View>
                ))}
            </ScrollView>
        </ExpensePane>
    );
}

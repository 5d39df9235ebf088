/*
 * Lets the user cut an expense into parts or rework an earlier cut, and submits the outcome. The
 * split draft is the shared state: changing an amount, adding a part and evening out are actions
 * that receive the draft, and the list is drawn from the parts that useSplitDraft returns. Saving
 * first checks those parts for a problem and then sends them all in one call. The presence of an
 * opened part's ID decides between editing an existing split and starting a new one. The draft is
 * removed through the leave effect.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {DiscardChangesConfirmation} from '@src/components/forms/DiscardChangesConfirmation';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLeaveEffect} from '@src/hooks/layout/useLeaveEffect';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {
    addSplitExpenseField,
    evenlyDistributeSplitExpenseAmounts,
    hasChangedParts,
    initDraftSplitExpenseDataForEdit,
    updateSplitExpenseAmountField,
    updateSplitTransactionsFromSplitExpensesFlow,
} from '@src/libs/actions/expenses/split';
import {removeDraftSplitTransaction} from '@src/libs/actions/expenses/TransactionDraftActions';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getSplitProblem} from '@src/libs/expenses/splits/getSplitProblem';
import {getMerchantToShow} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {isSplitAction} from '@src/libs/reports/SecondaryReportActionUtils';
import type {SplitExpense} from '@src/types/lodex/expenses/Transaction';
import {SplitListItem} from './SplitListItem';
import {isLockedPart, useSplitDraft} from './useSplitDraft';
import type {SplitPageProps} from './useSplitDraft';

/** Cuts an expense into parts that add up to it, or changes the parts that it was cut into. */
export default function SplitExpensePage({route: {params}}: SplitPageProps) {
    // Two IDs with different roles: originalTransactionID is the expense being cut and keys the
    // draft, openedID is the part from which an existing split was opened, if there is one.
    const {reportID, transactionID: originalTransactionID, splitExpenseTransactionID: openedID, backTo} = params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {tell} = useConfirmModal();
    const {draft, parts, original, report, policy, isLoading} = useSplitDraft(params);
    // For a new split this is the expense itself. With original A and opened part B it reads B,
    // while draft and saving stay tied to A.
    const [opened] = useLodex(`${LODEXKEYS.DARUZUZION.TRANSACTION}${openedID ?? originalTransactionID}`);
    // Counts attempts to save. It reveals problems that are not shown while typing and remounts
    // the message at each attempt.
    const [tries, setTries] = useState(0);
    // Has three states: undefined before any attempt is sent, true when it was accepted, false
    // when it was refused. Only false brings up the out-of-date message.
    const [isSaved, setIsSaved] = useState<boolean>();
    useLeaveEffect(() => removeDraftSplitTransaction(originalTransactionID));

    const pane = {
        testID: 'SplitExpensePage',
        title: translate(openedID ? 'iou.editSplits' : 'iou.splitExpense'),
        onBack: () => Navigation.goBack(backTo),
    };
    // The opened expense must belong to the report in the address, and splitting must be allowed.
    // The original is passed to that test only for an existing split. This return has to stay
    // below the hooks.
    if (
        !draft ||
        !opened ||
        opened.reportID !== reportID ||
        !consult(() => isSplitAction(report, [opened], openedID ? original : undefined, policy))
    ) {
        // After an accepted save the draft may vanish or splitting may no longer be allowed while
        // the page is still up. It is then not called missing.
        return <ExpensePane {...pane} isLoading={isLoading} isMissing={!isSaved} />;
    }

    const {amount, currency} = draft;
    // Worked out anew at each render, so it follows the amounts as they are typed. A live problem
    // is shown at once, others wait for the first attempt to save.
    const problem = consult(() => getSplitProblem(parts, draft, !!openedID));
    // A locked part only brings up an explanation. For any other part the working copy is
    // prepared, which the edit page relies on.
    const open = (part: SplitExpense) => {
        if (isLockedPart(part)) {
            tell({
                title: translate('iou.splitExpenseCannotBeEditedModalTitle'),
                prompt: translate('iou.splitExpenseCannotBeEditedModalDescription'),
            });
        } else {
            initDraftSplitExpenseDataForEdit(draft, part.transactionID, reportID);
        }
    };
    // The attempt is counted even if a problem stops it, since that count is what makes the
    // problem visible.
    const save = () => {
        setTries(tries + 1);
        if (problem) {
            return;
        }
        // Passed on only if the opened expense is not among the parts. Opened as B with parts B
        // and C, firstIOU is undefined; with parts C and D it is this entry. A new split has no
        // openedID, so no part matches and the entry is passed as well.
        const entry = findExpenseEntry(opened);
        // The thread of a part that stays need not be closed.
        const firstIOU = parts.some(({transactionID}) => transactionID === openedID) ? undefined : entry;
        // The result is kept because a refusal is reported by the returned value, which the error
        // below turns into a message.
        setIsSaved(
            updateSplitTransactionsFromSplitExpensesFlow({
                transactionData: {reportID, originalTransactionID, splitExpenses: parts},
                firstIOU,
                policy,
            }),
        );
    };
    // Refused before it was sent: somebody changed the expense while the draft was open.
    const error = problem ? (problem.isLive || tries > 0) && problem.message : isSaved === false && translate('iou.error.splitOutOfDate');
    // The sign follows the whole expense: an amount of -5000 gives -1 for each part, 5000 or 0
    // gives 1. Evening out is offered only for two or more parts with none locked, as it would
    // change amounts that must stay. The discard check looks the draft up by the original ID when
    // it is asked, not at render.
    return (
        <ExpensePane
            {...pane}
            subtitle={translate('iou.splitExpenseSubtitle', {
                amount: consult(() => convertToDisplayString(amount, currency)),
                merchant: consult(() => getMerchantToShow(draft)) || translate('common.expense'),
            })}
            footer={
                <>
                    {!!error && <FormHelpMessage key={tries} isAnswer message={error} />}
                    <Button large success isDecisive pressOnEnter text={translate('common.save')} onPress={save} />
                </>
            }
        >
            <ScrollView>
                {parts.map((part, index) => (
                    <SplitListItem
                        key={part.transactionID}
                        {...{part, currency}}
                        position={index + 1}
                        sign={amount < 0 ? -1 : 1}
                        isHighlighted={part.transactionID === openedID}
                        onAmountChange={(typed) => updateSplitExpenseAmountField(draft, part.transactionID, typed)}
                        onOpen={() => open(part)}
                    />
                ))}
                <View style={[styles.flexRow, styles.flexWrap, styles.gap2, styles.ph5, styles.pv3]}>
                    <Button small icon={icons.plus} text={translate('iou.addSplit')} onPress={() => addSplitExpenseField(opened, draft)} />
                    {parts.length > 1 && !parts.some(isLockedPart) && (
                        <Button small text={translate('iou.makeSplitsEven')} onPress={() => evenlyDistributeSplitExpenseAmounts(draft)} />
                    )}
                </View>
            </ScrollView>
            <DiscardChangesConfirmation getHasUnsavedChanges={() => hasChangedParts(originalTransactionID)} />
        </ExpensePane>
    );
}

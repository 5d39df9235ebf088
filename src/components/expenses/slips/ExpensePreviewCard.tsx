/*
 * Draws one expense entry of a chat as a slip. The entry's message gives the transaction ID, which
 * leads to the transaction, and that leads to its report. These go into one input, from which one
 * helper says what to show and another gives the texts. The card makes of them a title, a line of
 * facts, an amount, the user's own share and a problem. Without a transaction or its details, a
 * skeleton or a notice of deletion takes the slip's place.
 */
import {Button} from '@src/components/controls/Button';
import {Hoverable} from '@src/components/controls/Hoverable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ExpenseErrors} from '@src/components/expenses/receipt/ExpenseErrors';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useTransactionViolations} from '@src/hooks/expenses/useTransactionViolations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {keepDuplicate} from '@src/libs/actions/expenses/duplicates';
import {canBeKept} from '@src/libs/expenses/duplicates';
import {getBillShares} from '@src/libs/expenses/splits/getBillShares';
import {
    createTransactionPreviewConditionals,
    getTransactionPreviewTextAndTranslationPaths,
} from '@src/libs/expenses/slips/TransactionPreviewUtils';
import {getTagForDisplay, getTransactionDetails} from '@src/libs/expenses/TransactionUtils';
import {hasReceiptError} from '@src/libs/expenses/TransactionViolationUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {getOriginalMessage, isSplitBillAction} from '@src/libs/reports/ReportActionsUtils';
import {getCurrentUserAccountID, isExpenseReport, isFinishedReport, isPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import {getDecodedCategoryName} from '@src/libs/workspaces/PolicyUtils';
import {variables} from '@src/styles';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Report} from '@src/types/lodex/reports/Report';
import {Slip, SlipHead, SlipLine, Tear} from './Slip';
import {TransactionPreviewSkeletonView} from './TransactionPreviewSkeletonView';

interface ExpensePreviewCardProps {
    action: ReportAction & ReportAction<'IOU'>;
    /** The report that holds the entry. */
    report: Report | undefined;
    /** It stands among its duplicates, of which one is to be kept. */
    isUnderReview?: boolean;
    onPress: () => void;
}

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;
const SEPARATOR = ` ${CONST.DOT_SEPARATOR} `;

/** One expense: what it was for, what it comes to, and what is wrong with it. */
export function ExpensePreviewCard({action, report, isUnderReview = false, onPress}: ExpensePreviewCardProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {IOUTransactionID: transactionID, participantAccountIDs = []} = getOriginalMessage(action) ?? {};
    const [transaction] = useLodex(transactionID ? `${TRANSACTION}${transactionID}` : undefined);
    // Found through the transaction and not through the entry, so it stays undefined until the
    // transaction is there.
    const [iouReport] = useLodex(transaction?.reportID ? `${REPORT}${transaction.reportID}` : undefined);
    const violations = useTransactionViolations(transactionID);
    const isBillSplit = isSplitBillAction(action);
    const details = consult(() => getTransactionDetails(transaction, undefined, undefined, true));
    // Both helpers below get this same object, so what is shown and what is written rest on the
    // same facts. The transaction and its details can still be undefined here. Duplicates count
    // only for a card under review, whose expense can be kept and whose report isn't finished.
    const input = {
        iouReport,
        transaction,
        action,
        violations,
        transactionDetails: details,
        isBillSplit,
        isReportAPolicyExpenseChat: isPolicyExpenseChat(report) || isExpenseReport(iouReport),
        areThereDuplicates: isUnderReview && consult(() => canBeKept(transaction)) && !isFinishedReport(iouReport),
    };
    const shows = consult(() => createTransactionPreviewConditionals(input));
    // This return has to come after the hooks, which must run in the same order on each render,
    // and after shows, which tells an expense still awaited from one that is gone.
    if (!transaction || !details) {
        return shows.shouldShowSkeleton ? (
            <TransactionPreviewSkeletonView transactionPreviewWidth={variables.expensePreviewWidth} />
        ) : (
            <RenderHTML html={`<deleted-action>${translate('parentReportAction.deletedExpense')}</deleted-action>`} />
        );
    }

    const {merchant, description, previewHeaderText, displayAmountText, RBRMessage} = consult(() =>
        getTransactionPreviewTextAndTranslationPaths(input, translate),
    );
    // An empty text falls through to the next choice: with no merchant the description is the
    // title, and with neither it is the plain word for an expense.
    const title = (shows.shouldShowMerchant && merchant) || (shows.shouldShowDescription && description) || translate('common.expense');
    // A receipt error is shown by ExpenseErrors below the slip, so problem is left empty for it
    // and the same fault isn't told twice.
    const isUnsent = hasReceiptError(transaction);
    // The duplicates under review all share that one fault.
    const problem = isUnsent || (isUnderReview && violations.length <= 1) ? '' : RBRMessage;
    // Empty parts are dropped before joining, so a missing category leaves no double separator.
    // The label below splits the line at the same SEPARATOR, so that header and tag are read out
    // with a comma between them.
    const facts = [
        previewHeaderText,
        shows.shouldShowCategory && getDecodedCategoryName(details.category),
        shows.shouldShowTag && getTagForDisplay(transaction),
    ]
        .filter(Boolean)
        .join(SEPARATOR);
    // When the merchant is shown, the description moves down to label the amount. Otherwise it may
    // be the title already, and the amount is labelled as the total.
    const note = shows.shouldShowMerchant && description;
    // The shares of the whole bill are worked out, and the current user's is picked from them. A
    // user who has no part in it gets undefined, and then the row with the avatars isn't drawn.
    const ownShare = shows.shouldShowSplitShare
        ? consult(() =>
              getBillShares(transaction, participantAccountIDs, action.actorAccountID).find(
                  ({accountID}) => accountID === getCurrentUserAccountID(),
              ),
          )
        : undefined;
    const share =
        ownShare && translate('iou.yourSplit', {amount: consult(() => convertToDisplayString(ownShare.amount, details.currency))});

    // Hoverable calls this with its hover state, which turns the keep button to its success look
    // while the pointer is over the card. The errors stand outside the Slip, below it.
    const draw = (isHovered: boolean) => (
        <View>
            <Slip
                label={[title, displayAmountText, ...facts.split(SEPARATOR), note, share, problem].filter(Boolean).join(', ')}
                onPress={onPress}
                footer={
                    shows.shouldShowKeepButton && (
                        <Button
                            success={isHovered}
                            isDecisive
                            text={translate('violations.keepThisOne')}
                            onPress={() => keepDuplicate(transaction.transactionID)}
                        />
                    )
                }
            >
                <SlipHead transaction={transaction} title={title} subtitle={facts} />
                <Tear />
                <SlipLine label={note || translate('common.total')} amount={displayAmountText} amountStyle={styles.textStrong} />
                {!!share && (
                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.mt2]}>
                        <ReportActionAvatars
                            accountIDs={participantAccountIDs}
                            size={CONST.AVATAR_SIZE.SMALLER}
                            horizontalStacking={{}}
                            shouldShowTooltip={false}
                        />
                        <Text style={styles.textLabelSupporting}>{share}</Text>
                    </View>
                )}
                <FormHelpMessage message={problem} />
            </Slip>
            {isUnsent && <ExpenseErrors transaction={transaction} errors={transaction.errors} style={styles.mt2} />}
        </View>
    );
    return <Hoverable>{draw}</Hoverable>;
}

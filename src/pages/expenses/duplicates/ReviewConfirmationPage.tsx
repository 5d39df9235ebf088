/*
 * Shows the expense that a duplicate review would leave, read-only, and settles the group when the
 * user confirms. The choices come from the review draft that useReview supplies, together with the
 * duplicates and the fields in which they differ. One set of merge parameters is built from them
 * and feeds both the preview and the final action, so the two rest on the same choices. The page
 * counts as missing while a differing field has no entry in the draft.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ExpenseDetailsView} from '@src/components/expenses/ExpenseDetailsView';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {clearReviewDuplicatesDraft, resolveDuplicates} from '@src/libs/actions/expenses/duplicates';
import {buildMergeDuplicatesParams, getKeptExpense} from '@src/libs/expenses/duplicates';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {useDuplicateReviewNavigation} from './useDuplicateReviewNavigation';
import {useReview} from './useReview';
import type {ReviewPageProps} from './useReview';

/** The expense as it will be kept. */
function ReviewConfirmationPage({route}: ReviewPageProps) {
    const {threadReportID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // Set once and not reset, so the button stays disabled after the first press. It also keeps
    // the page from turning into the missing state when confirming clears the draft it is drawn
    // from.
    const [isSent, setIsSent] = useState(false);
    const {thread, transaction, duplicates, review, change, isLoading} = useReview(threadReportID);
    // The confirmation has no field of its own, so the hook places it after the last differing
    // field, and going back leads to that field.
    const {goBack} = useDuplicateReviewNavigation(Object.keys(change), 'confirmation', threadReportID, backTo);
    // A field that was passed over would be sent empty.
    const isOpen = duplicates.length === 0 || Object.keys(change).some((field) => !review || !(field in review));
    // Built while rendering, so the handler below already holds complete parameters and clearing
    // the draft cannot empty them.
    const params = consult(() => buildMergeDuplicatesParams(review, duplicates, transaction));
    const confirm = () => {
        // This has to accompany the clearing of the draft: without a draft, review is undefined
        // and isMissing would be true while the modal is still closing.
        setIsSent(true);
        resolveDuplicates(params);
        clearReviewDuplicatesDraft();
        Navigation.dismissModal();
        announceDone();
    };
    return (
        <ExpensePane
            testID="ReviewConfirmationPage"
            title={translate('iou.reviewDuplicates')}
            onBack={goBack}
            isLoading={isLoading}
            isMissing={(!review || isOpen) && !isSent}
            footer={
                <Button large success isDecisive pressOnEnter text={translate('common.confirm')} isDisabled={isSent} onPress={confirm} />
            }
        >
            <ScrollView>
                <View style={[styles.ph5, styles.pb4, styles.gap2]}>
                    <Text role="heading" aria-level={2} style={styles.textHeadlineH2}>
                        {translate('violations.confirmDetails')}
                    </Text>
                    <Text style={styles.textSupporting}>{translate('violations.confirmDuplicatesInfo')}</Text>
                </View>
                <ExpenseDetailsView
                    report={thread}
                    isReadOnly
                    updatedTransaction={review && transaction && consult(() => getKeptExpense(transaction, params))}
                />
            </ScrollView>
        </ExpensePane>
    );
}

export default withAccountGuard(ReviewConfirmationPage);

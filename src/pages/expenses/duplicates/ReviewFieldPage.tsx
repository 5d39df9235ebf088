/*
 * Asks which value to keep for one field in which the duplicates differ. One component serves
 * several screens: the route name picks the field and its heading, and useReview supplies the
 * values that the group holds for it. getOptions turns those values into rows with readable text,
 * while each row carries the value to be saved. Picking a row writes it to the review draft and
 * moves on to the next differing field, or to the confirmation after the last.
 */
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import SCREENS from '@src/constants/SCREENS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import type {PlainTranslationPath} from '@src/languages/types';
import {saveReviewDuplicatesChoice} from '@src/libs/actions/expenses/duplicates';
import type {DuplicateComparison, DuplicateField} from '@src/libs/expenses/duplicates';
import {formatTag, isPartialMerchant, transformedTaxRates} from '@src/libs/expenses/TransactionUtils';
import type {translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import {getDecodedCategoryName} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {ReviewFields} from './ReviewFields';
import type {ReviewOption} from './ReviewFields';
import {useDuplicateReviewNavigation} from './useDuplicateReviewNavigation';
import {useReview} from './useReview';
import type {ReviewPageProps} from './useReview';

const {TRANSACTION_DUPLICATE: SCREEN} = SCREENS;

/**
 * Ties each screen to the field it asks about. A screen added for another field needs an entry
 * here, because a route name that is not found falls back to the merchant.
 */
const PAGES: Record<string, {field: DuplicateField; label: PlainTranslationPath}> = {
    [SCREEN.MERCHANT]: {field: 'merchant', label: 'violations.merchantToKeep'},
    [SCREEN.CATEGORY]: {field: 'category', label: 'violations.categoryToKeep'},
    [SCREEN.TAG]: {field: 'tag', label: 'violations.tagToKeep'},
    [SCREEN.DESCRIPTION]: {field: 'description', label: 'violations.descriptionToKeep'},
    [SCREEN.TAX_CODE]: {field: 'taxCode', label: 'violations.taxCodeToKeep'},
    [SCREEN.BILLABLE]: {field: 'billable', label: 'violations.isTransactionBillable'},
    [SCREEN.REIMBURSABLE]: {field: 'reimbursable', label: 'violations.isTransactionReimbursable'},
};

/**
 * Builds the rows for one field from the values that differ. A field absent from the comparison
 * yields an empty list.
 */
function getOptions(
    field: DuplicateField,
    change: DuplicateComparison['change'],
    policy: Policy | undefined,
    translate: typeof translateLocal,
): ReviewOption[] {
    // Booleans are handled apart because false is a real answer here, shown as "no". In the
    // general path below, a value with no text would become "none" with an empty string.
    if (field === 'billable' || field === 'reimbursable') {
        return (change[field] ?? []).map((value) => ({text: translate(value ? 'common.yes' : 'common.no'), value}));
    }
    // One formatter per field, of which the current one is picked at the end. They shape the text
    // alone; the saved value stays as it came.
    const show = {
        merchant: (merchant: string) => (isPartialMerchant(merchant) ? '' : merchant),
        category: getDecodedCategoryName,
        tag: formatTag,
        // A row shows its text on one line, so line breaks become spaces: "Lunch<br>with Bo" reads
        // as "Lunch with Bo".
        description: (html: string) => Parser.htmlToText(html).replaceAll(/\r?\n/g, ' '),
        // A code that the policy's rates do not contain is shown as the code itself.
        taxCode: (code: string) => transformedTaxRates(policy)[code]?.modifiedName ?? code,
    }[field];
    // Descriptions arrive as objects with a comment, the other fields as plain values. A missing
    // comment counts as an empty one.
    const values = field === 'description' ? change.description?.map(({comment = ''}) => comment) : change[field];
    // A value without presentable text, such as a partial merchant, is offered as "none" and saved
    // as an empty string. Several such values give several equal rows here, which ReviewFields
    // reduces to one.
    return (values ?? []).map((value) => (show(value) ? {text: show(value), value} : {text: translate('violations.none'), value: ''}));
}

/** One field in which duplicates differ. */
export default function ReviewFieldPage({route}: ReviewPageProps) {
    const {threadReportID, backTo} = route.params;
    const {field = 'merchant', label = 'violations.merchantToKeep'} = PAGES[route.name] ?? {};
    const {translate} = useLocalize();
    const consult = useRule();
    const {review, policy, change, isLoading} = useReview(threadReportID);
    const fields = Object.keys(change);
    const {currentScreenIndex, navigateToNextScreen, goBack} = useDuplicateReviewNavigation(fields, field, threadReportID, backTo);
    return (
        <ExpensePane
            testID="ReviewFieldPage"
            title={translate('iou.reviewDuplicates')}
            onBack={goBack}
            isLoading={isLoading}
            isMissing={!review}
        >
            <ReviewFields
                stepNames={fields.map((_field, position) => String(position + 1))}
                label={translate(label)}
                options={consult(() => getOptions(field, change, policy, translate))}
                index={currentScreenIndex}
                onSelectRow={({value}) => {
                    // The choice is saved before moving on, because the confirmation looks for
                    // each differing field in the draft. It tests for the presence of the field,
                    // not for a filled value.
                    saveReviewDuplicatesChoice({[field]: value});
                    navigateToNextScreen();
                }}
            />
        </ExpensePane>
    );
}

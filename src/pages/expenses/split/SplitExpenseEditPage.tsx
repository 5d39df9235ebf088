/*
 * Edits the description, category, tags and date of one part of a split. The rows open steps that
 * work on a separate transaction draft under one fixed ID, and this page shows that copy. Saving
 * writes the copy into the part within the split draft; removing takes the part out of it. The
 * copy must have been filled before the page opens, or the page reports itself as missing. Both
 * ways out set a flag first, so that the question about discarding changes is not asked.
 */
import {useRef} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {DiscardChangesConfirmation} from '@src/components/forms/DiscardChangesConfirmation';
import {SettingRow} from '@src/components/lists/SettingRow';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {hasChangedWorkingCopy, removeSplitExpenseField, updateSplitExpenseField} from '@src/libs/actions/expenses/split';
import {getCategory, getDescription, getFormattedCreated, getMerchantToShow, getTagForDisplay} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {readWithNames} from '@src/libs/reports/ReportUtils';
import {getDecodedCategoryName, getTagListLabel, getTagLists, hasEnabledOptions} from '@src/libs/workspaces/PolicyUtils';
import {getTagVisibility, hasEnabledTags, withPlacedTag} from '@src/libs/workspaces/TagOptionListUtils';
import {isLockedPart, useSplitDraft} from './useSplitDraft';
import type {SplitPageProps} from './useSplitDraft';

const {POLICY_CATEGORIES, POLICY_TAGS, SPLIT_TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;
/**
 * One fixed ID for whichever part is being edited, so there is room for a single working copy at a
 * time.
 */
const {OPTIMISTIC_TRANSACTION_ID: COPY_ID} = CONST.IOU;

/** The details of one part. They are changed in a working copy, and reach the split when they are saved. */
export default function SplitExpenseEditPage({route: {params}}: SplitPageProps) {
    const {reportID, splitExpenseTransactionID: partID = '', backTo} = params;
    const {translate} = useLocalize();
    const consult = useRule();
    const {draft, parts, policy, isLoading} = useSplitDraft(params);
    // The copy as stored is what gets saved. Its status matters as well: until it has loaded, an
    // absent copy does not yet mean a missing one.
    const [stored, {status}] = useLodex(`${SPLIT_TRANSACTION_DRAFT}${COPY_ID}`);
    // For display and tag visibility only; save passes on the stored version.
    const copy = stored && consult(() => withPlacedTag(stored, policy?.id));
    const [categories] = useLodex(`${POLICY_CATEGORIES}${policy?.id}`);
    const [policyTags] = useLodex(`${POLICY_TAGS}${policy?.id}`);
    // The part as it stands in the split, without the pending edits. It supplies the amount in the
    // title, the lock test and the yardstick for unsaved changes.
    const part = parts.find(({transactionID}) => transactionID === partID);
    const tagLists = getTagLists(policyTags);
    // Judged by the copy, so the visible levels follow a tag that was changed but not yet saved.
    // The result is read by level below.
    const tagLevels = getTagVisibility({
        shouldShowTags: !!policy?.areTagsEnabled && hasEnabledTags(tagLists),
        policy,
        policyTags,
        transaction: copy,
    });

    const goBack = () => Navigation.goBack(backTo);
    // The constant tuple lets it be spread into the fixed leading parameters of getRoute.
    const kind = [CONST.IOU.ACTION.EDIT, CONST.IOU.TYPE.SPLIT_EXPENSE] as const;
    // Made in two stages: the first call picks the step, the function it returns runs at the
    // press. The active route is therefore read when the user leaves, not when the row is drawn.
    // The tag step has its own handler because its route also takes a level.
    const openStep =
        (
            step:
                | typeof ROUTES.MONEY_REQUEST_STEP_DATE
                | typeof ROUTES.MONEY_REQUEST_STEP_CATEGORY
                | typeof ROUTES.MONEY_REQUEST_STEP_DESCRIPTION,
        ) =>
        () =>
            Navigation.navigate(step.getRoute(...kind, COPY_ID, reportID, undefined, Navigation.getActiveRoute()));
    // A ref and not state, because the discard question may read it while leaving, before another
    // render could deliver a new state value.
    const isDone = useRef(false);
    // The flag comes first, then the write, then the way back; with the flag set any later,
    // leaving could still count the saved edits as unsaved.
    const save = () => {
        isDone.current = true;
        updateSplitExpenseField(stored, draft, partID);
        goBack();
    };
    // Goes back before it removes the part. In the other order the page could render without its
    // part and show itself as missing on the way out.
    const remove = () => {
        isDone.current = true;
        goBack();
        removeSplitExpenseField(draft, partID);
    };
    // A locked part is reported as missing, so it cannot be edited here even if its address is
    // opened directly. The remove button needs more than one part: with two parts it is offered,
    // with one it is not, so the split is not emptied from here. Changes are asked about only when
    // both the part and its copy exist.
    return (
        <ExpensePane
            testID="SplitExpenseEditPage"
            title={translate('iou.splitExpenseEditTitle', {
                amount: consult(() => convertToDisplayString(part?.amount, draft?.currency)),
                merchant: consult(() => getMerchantToShow(copy)) || translate('common.expense'),
            })}
            onBack={goBack}
            isLoading={isLoading || status === 'loading'}
            isMissing={!part || !copy || isLockedPart(part)}
            footer={
                <>
                    {parts.length > 1 && <Button large isDecisive text={translate('iou.removeSplit')} onPress={remove} />}
                    <Button large success pressOnEnter text={translate('common.save')} onPress={save} />
                </>
            }
        >
            <ScrollView>
                <SettingRow
                    label={translate('common.description')}
                    value={consult(() => readWithNames(getDescription(copy)))}
                    onPress={openStep(ROUTES.MONEY_REQUEST_STEP_DESCRIPTION)}
                />
                {!!policy?.areCategoriesEnabled && hasEnabledOptions(categories) && (
                    <SettingRow
                        label={translate('common.category')}
                        value={getDecodedCategoryName(getCategory(copy))}
                        onPress={openStep(ROUTES.MONEY_REQUEST_STEP_CATEGORY)}
                    />
                )}
                {tagLists.map(
                    ({name}, level) =>
                        tagLevels[level]?.shouldShow && (
                            <SettingRow
                                key={name}
                                label={getTagListLabel(name, translate)}
                                value={getTagForDisplay(copy, tagLists.length > 1 ? level : undefined)}
                                onPress={() =>
                                    Navigation.navigate(
                                        ROUTES.MONEY_REQUEST_STEP_TAG.getRoute(
                                            ...kind,
                                            level,
                                            COPY_ID,
                                            reportID,
                                            undefined,
                                            Navigation.getActiveRoute(),
                                        ),
                                    )
                                }
                            />
                        ),
                )}
                <SettingRow
                    label={translate('common.date')}
                    value={consult(() => getFormattedCreated(copy, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT))}
                    onPress={openStep(ROUTES.MONEY_REQUEST_STEP_DATE)}
                />
            </ScrollView>
            <DiscardChangesConfirmation getHasUnsavedChanges={() => !isDone.current && !!part && !!stored && hasChangedWorkingCopy(part)} />
        </ExpensePane>
    );
}

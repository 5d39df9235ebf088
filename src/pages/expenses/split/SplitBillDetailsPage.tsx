/*
 * Shows a split bill with its receipt, its details and the share of each participant. While the
 * stored amount is zero, the creator of the action gets rows that lead to edit steps and a button
 * that completes the split; everybody else gets the same rows without links. The bill and its
 * draft are stored under one transaction ID, and while the bill is open the draft is shown in its
 * place. Rows, shares and checks all read that one chosen version, so they agree with each other.
 * Completing hands the draft to completeSplitBill.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import {SlipLine} from '@src/components/expenses/slips';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {SettingRow} from '@src/components/lists/SettingRow';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {withReportAndActionOrNotFound} from '@src/components/reports/withReportAndActionOrNotFound';
import type {WithReportAndActionOrNotFoundProps} from '@src/components/reports/withReportAndActionOrNotFound';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useExpensePolicy} from '@src/hooks/expenses/useExpensePolicy';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {completeSplitBill} from '@src/libs/actions/expenses/splitBill';
import {getBillShares} from '@src/libs/expenses/splits/getBillShares';
import {
    getAmount,
    getCategory,
    getCurrency,
    getDescription,
    getFormattedCreated,
    getMerchantToShow,
    getTagForDisplay,
    hasReceiptSource,
    isMerchantMissing,
    isScanning,
} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getLinkedTransactionID, getOriginalMessage, isMoneyRequestAction, isSplitBillAction} from '@src/libs/reports/ReportActionsUtils';
import {
    getDisplayNameForParticipant,
    getPolicyName,
    getWorkspaceIcon,
    isActionCreator,
    isPolicyExpenseChat,
    readWithNames,
} from '@src/libs/reports/ReportUtils';
import {getDecodedCategoryName, getTagListLabel, getTagLists, hasEnabledOptions} from '@src/libs/workspaces/PolicyUtils';
import {getTagVisibility, hasEnabledTags, withPlacedTag} from '@src/libs/workspaces/TagOptionListUtils';
import type {Report} from '@src/types/lodex/reports/Report';

interface SplitBillDetailsPageProps {
    /**
     * The IDs name the report and the action that holds the split. The optional backTo is where
     * the back button leads, and it is also carried inside the address given to the edit steps.
     */
    route: {params: {reportID: string; reportActionID: string; backTo?: string}};
}

/**
 * Both are key prefixes. The same transaction ID is appended to each, which is what ties a draft
 * to its bill.
 */
const {SPLIT_TRANSACTION_DRAFT, TRANSACTION} = LODEXKEYS.DARUZUZION;
const RECEIPT_HEIGHT = 180;

/**
 * One line of the participants list. The caller passes an empty amount while the total is still
 * unknown, so that people are listed before their shares can be told.
 */
function ShareRow({accountID, report, amount, isPayer}: {accountID: number; report?: Report; amount: string; isPayer: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // The share of a workspace is nobody's
    const isWorkspace = accountID === CONST.DEFAULT_NUMBER_ID;
    // A workspace has no entry of its own among the people, so its name comes from the report;
    // anybody else is looked up by account ID in the personal details.
    const name = consult(() =>
        isWorkspace ? getPolicyName({report}) : getDisplayNameForParticipant({accountID, personalDetailsData: people}),
    );
    return (
        <View role="listitem" style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pv2]}>
            <ReportActionAvatars accountIDs={[accountID]} icons={isWorkspace ? [consult(() => getWorkspaceIcon(report))] : undefined} />
            <View style={[styles.flex1, {minWidth: 0}]}>
                <SlipLine label={name} amount={amount} amountStyle={styles.textStrong} />
                {isPayer && <Text style={styles.textLabelSupporting}>{translate('iou.paidTheBill')}</Text>}
            </View>
        </View>
    );
}

/** A bill and everybody's share of it. Whoever scanned it fills in here what could not be read. */
function SplitBillDetailsPage({route, report, reportAction}: SplitBillDetailsPageProps & WithReportAndActionOrNotFoundProps) {
    const {reportID, reportActionID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // Taken from the action, as the route has no transaction ID. It is read before the action is
    // known to be a split, because the hooks below need it.
    const transactionID = getLinkedTransactionID(reportAction);
    const [bill, {status}] = useLodex(`${TRANSACTION}${transactionID}`);
    const [edited] = useLodex(`${SPLIT_TRANSACTION_DRAFT}${transactionID}`);
    const {policy, categories, tags} = useExpensePolicy(undefined, report);
    // Counts presses of the button. Zero keeps the errors hidden, and every further value is a new
    // key for the help message, which is therefore mounted afresh at each refused press.
    const [tries, setTries] = useState(0);
    // Shared by the early return and the full page, so that title and back button stay the same
    // when loading ends.
    const pane = {testID: 'SplitBillDetailsPage', title: translate('common.details'), onBack: () => Navigation.goBack(backTo)};
    // Must stay below the hooks: React needs them to be called in the same order at every render.
    // Past this point the bill exists and the action is a split.
    if (!bill || !isMoneyRequestAction(reportAction) || !isSplitBillAction(reportAction)) {
        return <ExpensePane {...pane} isLoading={status === 'loading'} isMissing />;
    }

    // An amount of 0 counts as not yet read. The test uses the stored bill and not the draft: with
    // 0 stored and 1250 in the draft the form stays open, so that the creator can still correct it
    // before completing. Once the stored amount is other than 0, the page is read-only for the
    // creator too.
    const isOpen = getAmount(bill) === 0 && consult(() => isActionCreator(reportAction));
    // The draft counts only while the bill is open, so one left over from earlier cannot hide the
    // stored details. Without a draft the bill itself is shown.
    const shown = (isOpen && edited && consult(() => withPlacedTag(edited, policy?.id, bill.tag))) || bill;
    const [amount, currency] = [getAmount(shown), getCurrency(shown)];
    // Worked out from the shown version, so an amount entered in the draft is divided at once. An
    // action without a participants list gives an empty one here.
    const shares = consult(() =>
        getBillShares(shown, getOriginalMessage(reportAction)?.participantAccountIDs ?? [], reportAction.actorAccountID),
    );
    // The leading arguments that most step routes have in common. The tag route wants the level
    // between the second and the third, which is why it is spelled out below.
    const place = [CONST.IOU.ACTION.EDIT, CONST.IOU.TYPE.SPLIT, bill.transactionID, reportID] as const;
    // The address of this page with its own backTo inside, so that a step can return here and the
    // back button still works afterwards.
    const here = ROUTES.SPLIT_BILL_DETAILS.getRoute(reportID, reportActionID, backTo);
    const isForWorkspace = isPolicyExpenseChat(report);
    // A merchant is demanded only in a workspace chat; elsewhere a bill can be completed without
    // one.
    const lacksMerchant = isForWorkspace && isMerchantMissing(shown);
    // Gives no error before the first press, so an untouched form does not open full of
    // complaints.
    const requiredIf = (isMissing: boolean) => (tries > 0 && isMissing ? translate('common.error.fieldRequired') : undefined);
    const tagLists = getTagLists(tags);
    // Read by position: the entry at an index belongs to the tag list at the same index.
    const levels = getTagVisibility({
        shouldShowTags: !!policy?.areTagsEnabled && hasEnabledTags(tagLists),
        policy,
        policyTags: tags,
        transaction: shown,
    });
    // Category first, then one row for each tag list, in order of level. The flatMap drops what is
    // not offered and strips isOffered from the rest, so it does not reach SettingRow. With
    // categories off and two tag lists of which only level 0 is shown, one row remains; outside a
    // workspace chat none does. A single tag list passes no level to getTagForDisplay, several
    // pass their own.
    const codes = [
        {
            isOffered: !!policy?.areCategoriesEnabled && hasEnabledOptions(categories),
            label: translate('common.category'),
            value: getDecodedCategoryName(getCategory(shown)),
            step: ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute(...place, reportActionID, here),
        },
        ...tagLists.map(({name}, level) => ({
            isOffered: levels[level]?.shouldShow,
            label: getTagListLabel(name, translate),
            value: getTagForDisplay(shown, tagLists.length > 1 ? level : undefined),
            step: ROUTES.MONEY_REQUEST_STEP_TAG.getRoute(
                CONST.IOU.ACTION.EDIT,
                CONST.IOU.TYPE.SPLIT,
                level,
                bill.transactionID,
                reportID,
                reportActionID,
                here,
            ),
        })),
    ].flatMap(({isOffered, ...row}) => (isForWorkspace && isOffered ? [row] : []));
    // The order here is the order on screen. An empty value hides a row from those who cannot
    // edit, which is why a zero amount becomes an empty text and not a formatted zero. Labels also
    // serve as React keys, so two rows must not share one.
    const rows = consult(() => [
        {
            label: translate('iou.amount'),
            value: amount ? convertToDisplayString(amount, currency) : '',
            step: ROUTES.MONEY_REQUEST_STEP_AMOUNT.getRoute(...place, CONST.IOU.PAGE_INDEX.CONFIRM, reportActionID, here),
            titleStyle: styles.amountHero,
            errorText: requiredIf(!amount),
        },
        {
            label: translate('common.description'),
            value: readWithNames(getDescription(shown)),
            numberOfLinesTitle: 0,
            step: ROUTES.MONEY_REQUEST_STEP_DESCRIPTION.getRoute(...place, reportActionID, here),
        },
        {
            label: translate('common.merchant'),
            value: getMerchantToShow(shown),
            errorText: requiredIf(lacksMerchant),
            step: ROUTES.MONEY_REQUEST_STEP_MERCHANT.getRoute(...place, reportActionID, here),
        },
        {
            label: translate('common.date'),
            value: getFormattedCreated(shown, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT),
            step: ROUTES.MONEY_REQUEST_STEP_DATE.getRoute(...place, reportActionID, here),
        },
        ...codes,
    ]);
    // The same two conditions as the row errors above; a refused press therefore has a marked row
    // to explain it.
    const isIncomplete = !amount || lacksMerchant;
    // The count goes up before the check, since a refused press is the one that has to reveal the
    // errors.
    const complete = () => {
        setTries(tries + 1);
        if (!isIncomplete) {
            completeSplitBill(reportID, reportAction, edited);
        }
    };
    // Footer, hint and row links all hang on isOpen, so they vanish together once the bill has its
    // amount. The receipt is taken from the stored bill, not from the draft.
    return (
        <ExpensePane
            {...pane}
            footer={
                isOpen && (
                    <>
                        {tries > 0 && isIncomplete && (
                            <FormHelpMessage key={tries} isAnswer message={translate('iou.error.genericScanwiseFailureMessage')} />
                        )}
                        <Button large success isDecisive text={translate('iou.splitExpense')} onPress={complete} />
                    </>
                )
            }
        >
            <ScrollView contentContainerStyle={styles.pb5}>
                {hasReceiptSource(bill) && (
                    <PressableWithoutFeedback
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={translate('common.receipt')}
                        style={[styles.mh5, styles.mb3, styles.borderRadiusComponentNormal]}
                        onPress={() => Navigation.navigate(ROUTES.TRANSACTION_RECEIPT.getRoute(reportID, bill.transactionID))}
                    >
                        <ReceiptImage transaction={bill} style={[styles.borderRadiusComponentNormal, {height: RECEIPT_HEIGHT}]} />
                    </PressableWithoutFeedback>
                )}
                {isOpen && (
                    <Text style={[styles.textSupporting, styles.ph5, styles.pb2]}>
                        {translate(isScanning(bill) ? 'iou.receiptStatusText' : 'iou.receiptScanningFailed')}
                    </Text>
                )}
                {rows.map(
                    ({step, ...row}) =>
                        (isOpen || !!row.value) && <SettingRow key={row.label} {...row} route={isOpen ? step : undefined} />,
                )}
                <Text style={[styles.textLabelSupporting, styles.ph5, styles.pt4, styles.pb1]}>{translate('iou.participants')}</Text>
                <View role="list">
                    {shares.map((share) => (
                        <ShareRow
                            key={share.accountID}
                            accountID={share.accountID}
                            report={report}
                            amount={amount ? consult(() => convertToDisplayString(share.amount, currency)) : ''}
                            isPayer={share.accountID === reportAction.actorAccountID}
                        />
                    ))}
                </View>
            </ScrollView>
        </ExpensePane>
    );
}

/**
 * The wrapper provides the report and the action for the IDs in the route, so the page itself has
 * no lookup for them.
 */
export default withReportAndActionOrNotFound<SplitBillDetailsPageProps>(SplitBillDetailsPage);

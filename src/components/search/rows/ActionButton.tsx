/*
 * Shows what can be done with a search row: a mark when the work is finished, else a small button.
 * The row's action decides the label, the look and whether the network is needed. A press first
 * asks mayTake, and only if that agrees goes to handleActionButtonPress, which also gets onOpen
 * and showDEWModal for the cases where it needs them.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {getRowPayment, handleActionButtonPress} from '@src/libs/actions/search';
import type {ReportRow, SearchAction, TransactionRow} from '@src/libs/search/SearchUIUtils';
import {useStepGuards} from '../bulk/useStepGuards';
import {useSearchContext} from '../SearchContext';

const {VIEW, REVIEW, DONE, PAID} = CONST.SEARCH.ACTION_TYPES;

/**
 * The satisfies clause makes the compiler ask for a label for every SearchAction, while as const
 * keeps the exact keys for translate.
 */
const LABELS = {
    view: 'common.view',
    review: 'common.review',
    submit: 'common.submit',
    approve: 'search.menu.approve',
    pay: 'iou.pay',
    exportToAccounting: 'search.menu.export',
    done: 'common.done',
    paid: 'iou.settledTallivo',
} as const satisfies Record<SearchAction, string>;

/** How a row stands towards pointer and keyboard. Its buttons are plain, and no tab stops, until it is reached. */
export interface RowState {
    /**
     * Also decides the tab order: the button has tabIndex 0 with it and -1 without, so tabbing
     * doesn't stop at the button of each row.
     */
    isFocused: boolean;
    isHovered: boolean;
}

/** Says that nothing is left to do. */
export function DoneMark({text}: {text: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();
    // In a stacked row it stands above the amount, which ends at the edge
    const place = isLargeScreenWidth ? styles.justifyContentCenter : styles.justifyContentEnd;
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, place, styles.gap1]}>
            <Icon src={icons.checkmark} small fill={theme.iconSuccessFill} />
            <Text style={styles.textLabelSupporting}>{text}</Text>
        </View>
    );
}

interface ActionButtonProps extends RowState {
    row: TransactionRow | ReportRow;
    /**
     * Shows as loading only while online. Offline, a step appears as disabled instead of waiting
     * without an end.
     */
    isBusy: boolean;
    onOpen: () => void;
}

export function ActionButton({row, isBusy, isFocused, isHovered, onOpen}: ActionButtonProps) {
    const theme = useTheme();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const {currentSearchHash = 0, currentSearchKey} = useSearchContext();
    const {mayTake, showDEWModal} = useStepGuards();
    const [methods] = useLodex(LODEXKEYS.NVP_LAST_PAYMENT_METHOD);
    const {action} = row;
    // When the row's payment is one made elsewhere, the label for marking as paid takes the place
    // of the action's own.
    const marksAsPaid = consult(() => getRowPayment(row, methods))?.paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE;
    const text = translate(marksAsPaid ? 'search.menu.markPaid' : LABELS[action]);
    // This return has to stay below the hooks, as React needs them to run in the same order at
    // each render.
    if (action === DONE || action === PAID) {
        return <DoneMark text={text} />;
    }
    // Done and paid have returned above, so submit, approve, pay and export are what counts as a
    // step. These are disabled offline, while view and review still work there. The success
    // colour, too, is for steps alone, and only while the row is hovered or focused.
    const isStep = action !== VIEW && action !== REVIEW;
    const isDisabled = isStep && isOffline;
    return (
        <Button
            small
            text={text}
            icon={action === REVIEW ? icons['dot-indicator'] : undefined}
            iconFill={theme.danger}
            iconHoverFill={theme.danger}
            iconStyles={{marginRight: 0, transform: 'scale(0.7)'}}
            innerStyles={{paddingLeft: 4, paddingRight: 4}}
            isContentCentered
            isDecisive={isStep}
            success={isStep && !isDisabled && (isHovered || isFocused)}
            isLoading={isBusy && !isOffline}
            isDisabled={isDisabled}
            tabIndex={isFocused ? 0 : -1}
            onPress={() => mayTake(action) && handleActionButtonPress(currentSearchHash, row, onOpen, currentSearchKey, showDEWModal)}
        />
    );
}

/*
 * Draws one part of a split expense as two neighbours: a pressable summary that opens the details,
 * and a field for the amount. The row keeps no state of its own. Amounts come in signed, are shown
 * without their sign, and go back to the parent signed again through onAmountChange. A locked part
 * can still be opened, but its field is disabled.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {MoneyRequestAmountInput} from '@src/components/expenses/MoneyRequestAmountInput';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {formatMerchant, formatTag, isPartialMerchant} from '@src/libs/expenses/TransactionUtils';
import {convertToBackendAmount} from '@src/libs/formats/CurrencyUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {readWithNames} from '@src/libs/reports/ReportUtils';
import {getDecodedCategoryName, isCategoryMissing} from '@src/libs/workspaces/PolicyUtils';
import type {SplitExpense} from '@src/types/lodex/expenses/Transaction';
import {isLockedPart} from './useSplitDraft';
import {formatLabel} from '@src/libs/formats/Localize';

interface SplitListItemProps {
    part: SplitExpense;
    /** Counted from 1. */
    position: number;
    currency: string;
    /** That of the whole expense, which a part without an amount takes. */
    sign: number;
    isHighlighted: boolean;
    /**
     * Receives a signed amount in the units of part.amount, not the text that was typed.
     */
    onAmountChange: (amount: number) => void;
    onOpen: () => void;
}

/**
 * A fixed width lines the amount fields up across rows, while the summary takes the rest and cuts
 * its text to one line.
 */
const FIELD_WIDTH = 116;

/** One part of an expense: what it is, the way to its details, and its amount. */
export function SplitListItem({part, position, currency, sign, isHighlighted, onAmountChange, onOpen}: SplitListItemProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {amount, category = '', created, description = '', merchant = '', tags} = part;
    // Amounts are typed without their minus. One part of a refund may have been turned into an expense, and the reverse.
    const ownSign = Math.sign(amount) || sign;
    // Numbers the row for screen readers too. It starts both accessibility labels, which keeps
    // fields of parts with the same title apart.
    const name = `${translate('iou.splitKind')} ${position}`;
    // The description comes first. Without one, a real merchant is shown, and a partial merchant
    // gives way to the numbered name.
    const title = consult(() => readWithNames(description) || (isPartialMerchant(merchant) ? name : formatMerchant(merchant)));
    // A missing category leaves false here and a missing tag may leave nothing, so the list is
    // filtered before joining and no stray separators appear. Of the tags, just the first is used.
    const facts = [
        consult(() => DateUtils.formatWithUTCTimeZone(created, 'MMM d')),
        !isCategoryMissing(category) && getDecodedCategoryName(category),
        formatTag(tags?.[0] ?? ''),
    ];
    // For amount -320, ownSign is -1: the field gets 320 with isNegative set, and typing 5.00
    // reports -500. Text that is no number counts as 0. Once the amount is 0, Math.sign gives 0
    // and the sign of the whole expense takes over.
    return (
        <View
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap2,
                styles.mh2,
                styles.pr3,
                styles.borderRadiusComponentNormal,
                isHighlighted && styles.highlightBG,
            ]}
        >
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={consult(() => formatLabel(name, title))}
                onPress={onOpen}
                style={[
                    styles.flex1,
                    styles.flexRow,
                    styles.alignItemsCenter,
                    styles.gap2,
                    styles.p3,
                    styles.borderRadiusComponentNormal,
                    {minWidth: 0},
                ]}
                hoverStyle={styles.hoveredComponentBG}
            >
                <View style={[styles.flex1, {minWidth: 0}]}>
                    <Text numberOfLines={1} style={styles.textStrong}>
                        {title}
                    </Text>
                    <Text numberOfLines={1} style={styles.textLabelSupporting}>
                        {facts.filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `)}
                    </Text>
                </View>
                <Icon small src={isLockedPart(part) ? icons.lock : icons['chevron-right']} fill={theme.icon} />
            </PressableWithoutFeedback>
            <View style={{width: FIELD_WIDTH}}>
                <MoneyRequestAmountInput
                    amount={amount * ownSign}
                    isNegative={ownSign < 0}
                    currency={currency}
                    accessibilityLabel={consult(() => formatLabel(name, translate('iou.amount')))}
                    displayAsTextInput
                    autoFocus={false}
                    formatAmountOnBlur
                    disabled={isLockedPart(part)}
                    onAmountChange={(text) => onAmountChange(ownSign * convertToBackendAmount(Number(text) || 0))}
                />
            </View>
        </View>
    );
}

/*
 * Draws the single pieces of an expense row, such as its day, people, category, tax, total and
 * comment count. Cells that take a transactionItem work out their own text or figure from it,
 * while the others are handed plain values such as a date, a person or a total. In a narrow
 * layout, category, tag and type become TextWithIconCell lines. TotalCell hands its figure to
 * AmountCell unless a placeholder takes the figure's place. Nothing here keeps state of its own:
 * what is shown follows from the props and from what the hooks and library calls return.
 */
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {TextWithTooltip, Tooltip} from '@src/components/layers/Tooltip';
import {Avatar} from '@src/components/media/Avatar';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getShownAmount} from '@src/libs/expenses/getTransactionValue';
import {
    getAmountPlaceholder,
    getCurrency,
    getTagForDisplay,
    getTaxAmount,
    isCardTransaction,
    isCategoryMissing,
    isDistanceRequest,
    isPendingCardTransaction,
} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {isUnread, readWithNames} from '@src/libs/reports/ReportUtils';
import {getPersonName} from '@src/libs/search/SearchUIUtils';
import {Parser} from '@src/libs/text/Parser';
import {StringUtils} from '@src/libs/text/StringUtils';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ExpenseItem} from './types';
import {formatLabel} from '@src/libs/formats/Localize';
import {useShownDay} from './useShownDay';

export interface TransactionCellProps {
    transactionItem: ExpenseItem;
    /** Narrow rows are stacked: their cells are small lines with an icon. */
    shouldUseNarrowLayout?: boolean;
}

interface TextWithIconCellProps {
    icon: ImageAsset;
    text: string;
}

/**
 * One small line of a stacked row, an icon and then its text. CategoryCell, TagCell and TypeCell
 * turn to it when the layout is narrow.
 */
function TextWithIconCell({icon, text}: TextWithIconCellProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Without text the icon goes too, so an expense with no category or tag leaves no lone icon
    // behind.
    if (!text) {
        return null;
    }
    // In CSS a flex item doesn't shrink below its content by default; minWidth 0 lifts that, so a
    // long text gives way instead of pushing its neighbours aside.
    return (
        <View style={[styles.flexShrink1, styles.flexRow, styles.alignItemsCenter, styles.gap1, {minWidth: 0}]}>
            <Icon src={icon} width={12} height={12} fill={theme.icon} />
            <TextWithTooltip shouldShowTooltip text={text} style={styles.textLabelSupporting} />
        </View>
    );
}

export function DateCell({created, isLargeScreenWidth = true}: {created: string; isLargeScreenWidth?: boolean}) {
    const styles = useThemeStyles();
    // The hook returns a formatter, which is called at once. It gives an empty string for an empty
    // date, and the check below then leaves the cell blank.
    const day = useShownDay()(created);
    if (!day) {
        return <View />;
    }
    // The day may neither wrap nor shrink, so its room has to come from the column: getFixedWidths
    // sets aside pixels for it by language.
    return <Text style={[styles.flexShrink0, {whiteSpace: 'nowrap'}, !isLargeScreenWidth && styles.textLabelSupporting]}>{day}</Text>;
}

/** A person: picture and name. */
export function UserInfoCell({person, isSmall = false}: {person: Partial<PersonalDetails>; isSmall?: boolean}) {
    const styles = useThemeStyles();
    const consult = useRule();
    const name = consult(() => getPersonName(person));
    // Both a name and an account ID are needed, and an ID of 0 counts as none. The empty View
    // means that the cell still renders an element.
    if (!name || !person.accountID) {
        return <View />;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, isSmall ? styles.gap1 : styles.gap2, {minWidth: 0}]}>
            <Avatar source={person.avatar} avatarID={person.accountID} name={name} size={CONST.AVATAR_SIZE.MID_SUBSCRIPT} />
            <TextWithTooltip shouldShowTooltip text={name} style={isSmall && styles.textLabelSupporting} />
        </View>
    );
}

interface UserInfoCellsWithArrowProps {
    from: Partial<PersonalDetails>;
    to?: Partial<PersonalDetails>;
    shouldUseArrowIcon?: boolean;
}

/** Who gives an expense to whom. */
export function UserInfoCellsWithArrow({from, to, shouldUseArrowIcon = true}: UserInfoCellsWithArrowProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Each person gets at most half the width, so a long first name can't crowd out the second;
    // minWidth 0 lets a name shrink within its half.
    const half = {maxWidth: '50%', minWidth: 0};
    // The arrow, or the word in its place, is drawn only together with a second person who has an
    // account ID. Otherwise the first person stands alone.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.flex1, {minWidth: 0}]}>
            <View style={half}>
                <UserInfoCell isSmall person={from} />
            </View>
            {!!to?.accountID && (
                <>
                    <View testID="UserInfoToIndicator">
                        {shouldUseArrowIcon ? (
                            <Icon src={icons['arrow-right']} width={12} height={12} fill={theme.icon} />
                        ) : (
                            <Text style={styles.textLabelSupporting}>{translate('common.conjunctionTo')}</Text>
                        )}
                    </View>
                    <View style={[half, styles.flexShrink1]}>
                        <UserInfoCell isSmall person={to} />
                    </View>
                </>
            )}
        </View>
    );
}

export function CategoryCell({transactionItem: {category = ''}, shouldUseNarrowLayout}: TransactionCellProps) {
    // The raw value is tested before its markup is turned into text, so a category that counts as
    // missing is left blank and not shown by its stored name. An undefined category has already
    // become an empty string through the default above.
    const text = isCategoryMissing(category) ? '' : Parser.htmlToText(category);
    return shouldUseNarrowLayout ? <TextWithIconCell icon={icons.folder} text={text} /> : <TextWithTooltip shouldShowTooltip text={text} />;
}

export function TagCell({transactionItem, shouldUseNarrowLayout}: TransactionCellProps) {
    // TAG_EMPTY_VALUE marks the lack of a tag and must not be shown as if it were one. For other
    // values getTagForDisplay takes the whole item, not just the tag.
    const text = transactionItem.tag === CONST.SEARCH.TAG_EMPTY_VALUE ? '' : getTagForDisplay(transactionItem);
    return shouldUseNarrowLayout ? <TextWithIconCell icon={icons.tag} text={text} /> : <TextWithTooltip shouldShowTooltip text={text} />;
}

/**
 * Serves both kinds of text: a merchant is shown just as it is handed in, while a description is
 * prepared first.
 */
export function MerchantOrDescriptionCell({
    text,
    isDescription = false,
    style,
}: {
    text: string;
    isDescription?: boolean;
    style?: StyleProp;
}) {
    const consult = useRule();
    // The line breaks are replaced last, so that this also covers any that are in the result of
    // readWithNames.
    const shown = isDescription ? StringUtils.lineBreaksToSpaces(consult(() => readWithNames(text))) : text;
    return <TextWithTooltip shouldShowTooltip text={shown} style={style} />;
}

/**
 * The tax is written in the currency that getCurrency finds for the expense, the same call that
 * TotalCell makes, so both figures of a row share one currency.
 */
export function TaxCell({transactionItem}: TransactionCellProps) {
    const styles = useThemeStyles();
    const consult = useRule();
    return (
        <Text style={[styles.textAlignRight, {whiteSpace: 'nowrap'}]}>
            {consult(() => convertToDisplayString(getTaxAmount(transactionItem, true), getCurrency(transactionItem)))}
        </Text>
    );
}

/** An amount, never cut. */
export function AmountCell({total, currency}: {total: number; currency?: string}) {
    const styles = useThemeStyles();
    const consult = useRule();
    // As the text can't wrap, long amounts need a wider column: with hasLongAmounts,
    // getResultColumns gives the total 136px instead of 96px in English or 104px in other
    // languages.
    return (
        <Text style={[styles.textStrong, styles.textAlignRight, {whiteSpace: 'nowrap'}]}>
            {consult(() => convertToDisplayString(total, currency))}
        </Text>
    );
}

export function TotalCell({transactionItem}: TransactionCellProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The placeholder is a translation key, not finished text. It is asked for first and so wins
    // even where formattedTotal is set.
    const placeholder = getAmountPlaceholder(transactionItem);
    if (placeholder) {
        // Words that are longer than an amount reach into the gap before it
        return (
            <View style={[styles.flexRow, styles.justifyContentEnd]}>
                <Text style={[styles.textLabelSupporting, styles.flexShrink0, {whiteSpace: 'nowrap'}]}>{translate(placeholder)}</Text>
            </View>
        );
    }
    // A formattedTotal that came with a search row is used as it is, 0 included, since ?? falls
    // back only on null or undefined. An expense without one gets its amount from getShownAmount,
    // together with its report.
    return (
        <AmountCell
            total={transactionItem.formattedTotal ?? getShownAmount(transactionItem, transactionItem.report)}
            currency={getCurrency(transactionItem)}
        />
    );
}

/** How an expense was paid. */
export function TypeCell({transactionItem, shouldUseNarrowLayout}: TransactionCellProps) {
    const theme = useTheme();
    const {translate} = useLocalize();
    // The first match wins, so the order matters: were the card test asked first, a pending
    // expense that passes both tests would lose its hourglass. Cash is what remains when none of
    // the tests holds. Each pair is an array and therefore truthy, so a match ends the chain.
    const [icon, label] =
        (isPendingCardTransaction(transactionItem) && ([icons['credit-card-hourglass'], translate('iou.pending')] as const)) ||
        (isCardTransaction(transactionItem) && ([icons['credit-card'], translate('iou.card')] as const)) ||
        (isDistanceRequest(transactionItem) && ([icons.distance, translate('common.distance')] as const)) ||
        ([icons.cash, translate('iou.cash')] as const);
    // A stacked line has room for the word beside the icon. The table column is only 20px wide, so
    // there the label moves to the tooltip and the accessibility label.
    if (shouldUseNarrowLayout) {
        return <TextWithIconCell icon={icon} text={label} />;
    }
    return (
        <Tooltip text={label}>
            <View role="img" accessibilityLabel={label}>
                <Icon src={icon} fill={theme.icon} />
            </View>
        </Tooltip>
    );
}

/** How many comments there are on an expense; in colour while some are unread. */
export function ChatBubbleCell({count = 0, places}: {count?: number; places: Array<Report | undefined>}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // A count of 0 leaves the cell empty instead of showing a bubble with a zero, and the places
    // are not looked at.
    if (!count) {
        return <View />;
    }
    // Keeps the bubble narrow: 99 is shown as 99, but 100 becomes 99+. The accessibility label
    // says the same shortened text.
    const text = count > 99 ? '99+' : String(count);
    // One unread place among those handed in is enough to change the background colour. Entries
    // may be undefined and are passed to isUnread as they are.
    return (
        <View
            role="img"
            accessibilityLabel={consult(() => formatLabel(translate('common.comments'), text))}
            style={[
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                {
                    minWidth: variables.iconSizeSmall + 2,
                    height: variables.iconSizeSmall + 2,
                    paddingHorizontal: 3,
                    borderRadius: variables.componentBorderRadiusRounded,
                    // The tail of the bubble
                    borderBottomLeftRadius: variables.componentBorderRadiusXSmall,
                    backgroundColor: consult(() => places.some((place) => isUnread(place))) ? theme.iconMenu : theme.icon,
                },
            ]}
        >
            <Text
                color={theme.appBG}
                family="TLV_NEUE_BOLD"
                fontSize={variables.fontSizeExtraSmall - 1}
                style={{lineHeight: variables.lineHeightSmall}}
            >
                {text}
            </Text>
        </View>
    );
}

/*
 * Lays out the inside of a row from one item: its left element, an avatar, the title with an
 * optional second line, and a badge. It returns a fragment, so these become direct children of the
 * surrounding row, and ChoiceListItem can add its own marks right after them.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Avatar} from '@src/components/media/Avatar';
import {Badge} from '@src/components/controls/Badge';
import {Text} from '@src/components/controls/Text';
import {TextWithTooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';
import type {ListItem, ListItemProps} from './types';

/**
 * Uses the plain ListItem instead of a type parameter, since nothing specific to a caller's item
 * type is read here.
 */
type ListItemTextsProps = Pick<
    ListItemProps<ListItem>,
    | 'item'
    | 'showTooltip'
    | 'isMultilineSupported'
    | 'isAlternateTextMultilineSupported'
    | 'alternateTextNumberOfLines'
    | 'titleStyles'
    | 'titleContainerStyles'
>;

/** The picture, name and second line of a row, and its badge. */
export function ListItemTexts({
    item,
    showTooltip,
    isMultilineSupported = false,
    isAlternateTextMultilineSupported = false,
    alternateTextNumberOfLines = 2,
    titleStyles,
    titleContainerStyles,
}: ListItemTextsProps) {
    const styles = useThemeStyles();
    // Only the first icon is drawn. With no icons, or an empty array, icon is undefined and the
    // avatar is left out.
    const [icon] = item.icons ?? [];
    const title = item.text ?? '';
    // Zero means no limit, as in React Native's numberOfLines, so a multiline title wraps freely.
    // The second line stays limited even when multiline, to 2 lines unless the caller gives
    // another number.
    const lines = isMultilineSupported ? 0 : 1;
    // The caller's titleStyles come last, so that they can override the styles before them.
    const titleStyle = [styles.breakWord, item.isBold && styles.textStrong, titleStyles];
    return (
        <>
            {item.leftElement}
            {icon && (
                <Avatar
                    source={icon.source}
                    type={icon.type}
                    name={icon.name ?? item.text}
                    avatarID={icon.id}
                    fallbackIcon={icon.fallbackIcon}
                />
            )}
            <View style={[styles.flex1, styles.justifyContentCenter, titleContainerStyles]}>
                {showTooltip ? (
                    <TextWithTooltip text={title} shouldShowTooltip numberOfLines={lines} style={titleStyle} />
                ) : (
                    <Text numberOfLines={lines} style={titleStyle}>
                        {title}
                    </Text>
                )}
                {!!item.alternateText && (
                    <Text
                        numberOfLines={isAlternateTextMultilineSupported ? alternateTextNumberOfLines : 1}
                        style={[styles.textLabelSupporting, styles.breakWord]}
                    >
                        {item.alternateText}
                    </Text>
                )}
            </View>
            {!!item.badge && <Badge text={item.badge} />}
        </>
    );
}

/*
 * Draws one pressable row of a menu or form: a picture, a block of texts and small marks side by
 * side, with a copy button and a message outside the pressable part. The exported component works
 * out what concerns the row as a whole, such as its height, the id of its message and the colour
 * of its ground, and hands its props on to the inner parts, which pick what they need. Hover and
 * press come from the pressable through its style and children functions, while focus is told by
 * the caller. A press passes the check for visitors without an account unless the props lift it.
 */
import {useId} from 'react';
import type {ReactNode, Ref} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {runUnlessAnonymous} from '@src/libs/actions/people/Session';
import {Clipboard} from '@src/libs/platform/Clipboard';
import {onDemand} from '@src/libs/platform/onDemand';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {Avatar} from '@src/components/media/Avatar';
import type {AvatarProps} from '@src/components/media/Avatar';
import {Badge} from '@src/components/controls/Badge';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {Icon} from '@src/components/controls/Icon';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {PressableWithSecondaryInteraction} from '@src/components/controls/Pressable';
import type {PressEvent, PressableWithSecondaryInteractionProps} from '@src/components/controls/Pressable';
import {PressableWithDelayToggle} from '@src/components/controls/PressableWithDelayToggle';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {Text} from '@src/components/controls/Text';
import {MarkedText} from '@src/components/controls/MarkedText';
import type {MarkedTextProps} from '@src/components/controls/MarkedText';
import {View} from '@src/components/controls/View';

export interface MenuItemProps {
    title?: string;
    description?: string;
    /** Small text under title and description. */
    furtherDetails?: string;
    titleStyle?: StyleProp;
    descriptionTextStyle?: StyleProp;
    /** The title carries markup, such as links. */
    shouldRenderAsHTML?: boolean;
    /** Drawn instead of the title. */
    titleComponent?: ReactNode;
    /** Lines after which the title is cut; 0 sets no limit. */
    numberOfLinesTitle?: number;
    /**
     * Without a value, 1 where the description stands on top and 2 where it stands below the
     * title.
     */
    numberOfLinesDescription?: number;
    /** Whether the title is cut although `numberOfLinesTitle` sets no limit. */
    shouldTruncateTitle?: boolean;
    /** Whether the title is of normal weight also where the row is the current one. */
    shouldShowBasicTitle?: boolean;
    /** The description names the value in the title, as in a form. */
    shouldShowDescriptionOnTop?: boolean;

    /**
     * A string is drawn as an avatar whatever `iconType` says; an asset becomes a plain icon
     * unless the type asks for an avatar.
     */
    icon?: ImageAsset | string;
    /** A picture of the kit, or the picture of a person or a workspace. */
    iconType?: AvatarProps['type'];
    avatarID?: AvatarProps['avatarID'];
    avatarSize?: AvatarProps['size'];
    /**
     * Also the size of the loading spinner. Avatars go by `avatarSize` instead.
     */
    iconWidth?: number;
    iconHeight?: number;
    /**
     * Wins over the colours for success, hover and focus.
     */
    iconFill?: string;
    iconStyles?: StyleProp;
    secondaryIcon?: ImageAsset;
    secondaryIconFill?: string;
    shouldShowLoadingSpinnerIcon?: boolean;
    leftComponent?: ReactNode;

    shouldShowRightIcon?: boolean;
    /**
     * Takes the place of the chevron, and shows only together with `shouldShowRightIcon`.
     */
    iconRight?: ImageAsset;
    rightLabel?: string;
    /** Offers to copy `copyValue`, or else the title. */
    copyable?: boolean;
    /**
     * An empty string counts as a value and is copied as such; the title steps in only when this
     * is left out.
     */
    copyValue?: string;
    rightComponent?: ReactNode;
    badgeText?: string;
    badgeSuccess?: boolean;
    /**
     * The error status gives the danger dot, any other status the success dot, and null or nothing
     * no dot.
     */
    brickRoadIndicator?: ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS> | null;
    /** A tick at the end of the row. */
    isSelected?: boolean;
    /** The action has just succeeded. */
    success?: boolean;

    /** A text, or the key of one, under the row. */
    errorText?: string;
    /**
     * Gives way to `errorText`, since both share one message under the row.
     */
    hintText?: string;
    pendingAction?: PendingAction | null;

    onPress?: (event: PressEvent) => unknown;
    onSecondaryInteraction?: PressableWithSecondaryInteractionProps['onSecondaryInteraction'];
    onFocus?: PressableWithSecondaryInteractionProps['onFocus'];
    onBlur?: PressableWithSecondaryInteractionProps['onBlur'];
    disabled?: boolean;
    /** Whether visitors without an account are asked to sign in first. */
    shouldCheckActionAllowedOnPress?: boolean;
    /** Visitors without an account may do it too. */
    isAnonymousAction?: boolean;
    /**
     * Counts as true when left out, and matters only while the row is disabled.
     */
    shouldGreyOutWhenDisabled?: boolean;
    /** Whether a press does anything. */
    interactive?: boolean;
    /** The row that arrow keys have reached, or the page that is open. */
    focused?: boolean;
    /** The row leads to a page beside it, and takes the grounds of the sidebar. */
    isInSidebar?: boolean;
    shouldBlockSelection?: boolean;
    role?: PressableWithSecondaryInteractionProps['role'];

    style?: StyleProp;
    wrapperStyle?: StyleProp;
    outerWrapperStyle?: StyleProp;
    accessibilityLabel?: string;
    /** Of a text beside the row that belongs to it, such as what is wrong with its value. */
    'aria-describedby'?: string;
    testID?: string;
    dataSet?: PressableWithSecondaryInteractionProps['dataSet'];
    ref?: Ref<HTMLDivElement>;
}

// Rows with markup in them come later than the first page.
const Markup = onDemand<MarkedTextProps>(async () => {
    // Imported here and not at the top, so that loading this module does not by itself load the
    // renderer.
    const {RenderHTML} = await import('@src/components/reports/RenderHTML');
    // Has the shape of a module with a default export. `html` is taken out of the props, so that
    // the surrounding text gets the line limit and style but not the markup.
    return {
        default: ({html, ...props}) => (
            <Text {...props}>
                <RenderHTML html={html} />
            </Text>
        ),
    };
}, MarkedText);

/**
 * The first case that fits decides: the spinner hides any picture, a plain icon type without an
 * icon draws nothing, then come avatars, and what is left is an asset drawn as an icon.
 */
function Picture(props: MenuItemProps & {isHighlighted: boolean}) {
    const theme = useTheme();
    const {icon, iconType = CONST.ICON_TYPE_ICON, iconWidth, iconHeight, iconFill, isHighlighted, success} = props;
    if (props.shouldShowLoadingSpinnerIcon) {
        return <ActivityIndicator size={iconWidth} />;
    }
    // A person without a picture has a letter
    if (!icon && iconType === CONST.ICON_TYPE_ICON) {
        return null;
    }
    // A missing icon gets this far only with an avatar type, where the title serves as the name.
    // The check for strings also narrows `icon` to an asset for the lines below.
    if (!icon || typeof icon === 'string' || iconType !== CONST.ICON_TYPE_ICON) {
        return <Avatar source={icon} type={iconType} avatarID={props.avatarID} name={props.title} size={props.avatarSize} />;
    }
    // The caller's colour comes first, then success, then the highlight, so a row that has just
    // succeeded keeps its success colour under the pointer.
    const fill = iconFill ?? (success ? theme.iconSuccessFill : isHighlighted ? theme.iconHovered : theme.icon);
    return <Icon src={icon} width={iconWidth} height={iconHeight} fill={fill} additionalStyles={props.iconStyles} />;
}

function Texts(props: MenuItemProps & {isCurrent: boolean}) {
    const styles = useThemeStyles();
    // The default of 1 applies only when no limit is given; a 0 stays 0 and is dealt with below.
    const {title = '', description = '', furtherDetails, shouldShowDescriptionOnTop = false, numberOfLinesTitle = 1} = props;
    // Built once for both plain text and markup, so that the two are cut and styled alike. A limit
    // of 2 stays 2 whatever `shouldTruncateTitle` says; a limit of 0 becomes 3 with it and stays 0
    // without it.
    const titleProps = {
        numberOfLines: numberOfLinesTitle || (props.shouldTruncateTitle ? 3 : 0),
        style: [
            styles.breakWord,
            props.shouldRenderAsHTML && styles.ownDirection,
            props.isCurrent && !props.shouldShowBasicTitle && styles.textStrong,
            props.titleStyle,
        ],
    };
    // A field with nothing filled in: its description then stands alone and drops the label style
    // for `textSupporting`. A `titleComponent` counts as a value, even when `title` is empty.
    const isEmptyValue = shouldShowDescriptionOnTop && !title && !props.titleComponent;
    // Made once and placed either above or below the title. An empty description becomes false,
    // which React does not draw, so it leaves no empty text element behind.
    const descriptionText = !!description && (
        <Text
            numberOfLines={props.numberOfLinesDescription ?? (shouldShowDescriptionOnTop ? 1 : 2)}
            style={[isEmptyValue ? styles.textSupporting : styles.textLabelSupporting, styles.breakWord, props.descriptionTextStyle]}
        >
            {description}
        </Text>
    );
    // `titleComponent` replaces the title unless it is null or undefined. Passing false therefore
    // hides the title as well, since `??` does not fall through on false.
    return (
        <View style={[styles.flex1, styles.justifyContentCenter]}>
            {shouldShowDescriptionOnTop && descriptionText}
            {props.titleComponent ??
                (!!title && (props.shouldRenderAsHTML ? <Markup {...titleProps} html={title} /> : <Text {...titleProps}>{title}</Text>))}
            {!shouldShowDescriptionOnTop && descriptionText}
            {!!furtherDetails && (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, styles.mt1]}>
                    <Text numberOfLines={2} style={styles.textMicroSupporting}>
                        {furtherDetails}
                    </Text>
                </View>
            )}
        </View>
    );
}

/**
 * Each mark depends on its own prop, so several can stand together, in the order written here.
 * Texts are turned into booleans first, and a missing or empty one adds no element.
 */
function Marks(props: MenuItemProps & {isHighlighted: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {brickRoadIndicator, isHighlighted} = props;
    // Shared by the secondary icon and the one at the right, so that both follow hover and focus.
    // `secondaryIconFill` overrides it for the former, and the tick has its own colour.
    const fill = isHighlighted ? theme.iconHovered : theme.icon;
    return (
        <>
            {!!props.badgeText && <Badge text={props.badgeText} success={props.badgeSuccess} badgeStyles={styles.ml0} />}
            {!!props.rightLabel && <Text style={[styles.textLabelSupporting, styles.flexShrink0]}>{props.rightLabel}</Text>}
            {!!brickRoadIndicator && (
                <View
                    style={[
                        styles.dotIndicator,
                        brickRoadIndicator === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR
                            ? styles.dotIndicatorDanger
                            : styles.dotIndicatorSuccess,
                    ]}
                />
            )}
            {!!props.secondaryIcon && <Icon src={props.secondaryIcon} small fill={props.secondaryIconFill ?? fill} />}
            {props.isSelected && <Icon src={icons.checkmark} fill={theme.iconSuccessFill} />}
            {props.shouldShowRightIcon && <Icon src={props.iconRight ?? icons['chevron-right']} small fill={fill} />}
        </>
    );
}

/** Stands over the end of the row and not in it: a button can't hold another one. */
function CopyButton({text, rowHeight}: {text: string; rowHeight: number}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The height is that of the row and not of the whole wrapper, which may also hold a message;
    // otherwise the button would slide down towards that message. In a row that grows past its
    // minimum height the button keeps to this upper part.
    return (
        <View style={[styles.pAbsolute, {right: 12, top: 0, height: rowHeight}, styles.justifyContentCenter]}>
            <PressableWithDelayToggle
                inline={false}
                icon={icons.copy}
                tooltipText={translate('common.copyToClipboard')}
                tooltipTextChecked={translate('common.copied')}
                styles={styles.reportActionContextMenuMiniButton}
                shouldUseButtonBackground
                onPress={() => Clipboard.setString(text)}
            />
        </View>
    );
}

/** The row of menus and settings pages. */
export function MenuItem(props: MenuItemProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    // `focused` is only how the row looks and is announced here; nothing in this component moves
    // the keyboard focus.
    const {onPress, disabled = false, interactive = true, focused = false, shouldShowDescriptionOnTop = false} = props;

    // With both left out, a press is checked. Either `shouldCheckActionAllowedOnPress` set to
    // false or `isAnonymousAction` set to true is enough to skip the check.
    const {shouldCheckActionAllowedOnPress = true, isAnonymousAction = false} = props;
    // Room for two lines as soon as the description goes on top, even if it is empty, or when
    // there is one at all. This is a minimum for the row, but the exact height of the copy
    // button's box.
    const rowHeight = shouldShowDescriptionOnTop || props.description ? variables.inputHeight + 4 : variables.menuRowHeight;

    // Unique to each row, so that rows on the same page do not point to one another's messages.
    const messageID = useId();
    // `aria-describedby` takes several ids with spaces between them: a caller's "note" and the
    // row's own id are joined into one string. The own id is added under the same condition as the
    // message is drawn, so it does not point to a missing element. An empty result becomes
    // undefined below, which leaves the attribute out.
    const describedBy = [props['aria-describedby'], (props.errorText || props.hintText) && messageID].filter(Boolean).join(' ');

    // Given to the pressable in place of `onPress`, so that the check can't be passed by. The
    // action runs inside the callback, and a row without one simply does nothing.
    const press = (event: PressEvent) => {
        if (shouldCheckActionAllowedOnPress && !isAnonymousAction) {
            runUnlessAnonymous(() => onPress?.(event));
        } else {
            onPress?.(event);
        }
    };
    // Asked for only while the row is interactive and not disabled. False means no ground of its
    // own, so the caller's styles show. In each branch pressing is tested before hovering, since a
    // row under the pointer is usually both.
    const getGround = (isHovered: boolean, isPressed: boolean): StyleProp => {
        // Tested first, so a sidebar row keeps the sidebar's colours even with its description on
        // top.
        if (props.isInSidebar) {
            return (
                ((isPressed || focused) && {backgroundColor: theme.sidebarActive}) || (isHovered && {backgroundColor: theme.sidebarHover})
            );
        }
        // Rows that look like form fields use the component colours, and a focused one looks as if
        // pressed.
        if (shouldShowDescriptionOnTop) {
            return (
                ((isPressed || focused) && {backgroundColor: theme.activeComponentBG}) ||
                (isHovered && {backgroundColor: theme.hoverComponentBG})
            );
        }
        // Here focus shares the look of hovering instead, and only a real press gets the pressed
        // state.
        const state = (isPressed && CONST.BUTTON_STATES.PRESSED) || ((isHovered || focused) && CONST.BUTTON_STATES.ACTIVE);
        return state && StyleUtils.getButtonBackgroundColorStyle(state, true);
    };

    // The copy button and the message are siblings of the pressable, so a press on them is not a
    // press on the row, yet the pending state and outer style wrap all three. In the pressable's
    // style list the ground follows the caller's styles, and the extra padding for `copyable`
    // comes last to keep the content clear of the button.
    return (
        <OfflineWithFeedback pendingAction={props.pendingAction} style={props.outerWrapperStyle}>
            <PressableWithSecondaryInteraction
                ref={props.ref}
                testID={props.testID}
                dataSet={props.dataSet}
                className="focus-inside"
                role={props.role ?? CONST.ROLE.BUTTON}
                accessibilityLabel={props.accessibilityLabel}
                aria-describedby={describedBy || undefined}
                aria-current={props.isInSidebar && focused ? 'page' : undefined}
                disabled={disabled}
                interactive={interactive}
                onPress={press}
                onSecondaryInteraction={props.onSecondaryInteraction}
                onFocus={props.onFocus}
                onBlur={props.onBlur}
                style={({hovered, pressed}) => [
                    styles.menuItem,
                    {minHeight: rowHeight},
                    props.style,
                    props.wrapperStyle,
                    interactive && !disabled && getGround(hovered, pressed),
                    disabled && (props.shouldGreyOutWhenDisabled ?? true) && styles.buttonOpacityDisabled,
                    props.shouldBlockSelection && styles.userSelectNone,
                    props.copyable && {paddingRight: 48},
                ]}
            >
                {({hovered}) => {
                    // Pictures and marks light up on hover and focus alike. The texts get
                    // `focused` alone, so a title does not turn bold, and change its width, as the
                    // pointer passes over it.
                    const isHighlighted = hovered || focused;
                    return (
                        <>
                            {props.leftComponent}
                            <Picture {...props} isHighlighted={isHighlighted} />
                            <Texts {...props} isCurrent={focused} />
                            <Marks {...props} isHighlighted={isHighlighted} />
                            {props.rightComponent}
                        </>
                    );
                }}
            </PressableWithSecondaryInteraction>
            {props.copyable && <CopyButton text={props.copyValue ?? props.title ?? ''} rowHeight={rowHeight} />}
            {(!!props.errorText || !!props.hintText) && (
                <View nativeID={messageID}>
                    <FormHelpMessage
                        isError={!!props.errorText}
                        message={props.errorText || props.hintText}
                        style={[styles.mh5, styles.mt0, styles.mb2]}
                    />
                </View>
            )}
        </OfflineWithFeedback>
    );
}

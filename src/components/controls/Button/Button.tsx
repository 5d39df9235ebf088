/*
 * Draws a push button and decides when a press counts. `Button` chooses between `PushButton` and
 * `DecisiveButton`, which is the same button with a wait in front of it. `PushButton` hands one
 * `onPress` to both the pressable and the optional Enter listener, so mouse and key follow the
 * same rule. The pressable reports its hover state to a render function, which passes it down
 * through `Content` to `Caption`. While loading, the text and icons turn transparent instead of
 * being removed, and the spinner lies over them.
 */
import type {ReactNode, SyntheticEvent} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useIsSettled} from '@src/hooks/focus/useIsSettled';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Icon} from '../Icon';
import {PressableWithDimming} from '../Pressable';
import type {PressableWithDimmingProps} from '../Pressable';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {Text} from '../Text';
import {View} from '../View';
import {getButtonRole} from './getButtonRole';
import {KeyboardShortcutComponent} from './KeyboardShortcutComponent';

export interface ButtonProps {
    /** The caption, one line. */
    text?: string;
    /**
     * Drawn only together with `text`, since `Content` leaves out the whole caption when `text` is
     * empty.
     */
    secondLineText?: string;

    /**
     * With several sizes set, the caption follows the first of extra small, small and large. With
     * none of them it is medium.
     */
    extraSmall?: boolean;
    small?: boolean;
    medium?: boolean;
    large?: boolean;
    success?: boolean;
    danger?: boolean;
    link?: boolean;

    icon?: ImageAsset | null;
    iconStyles?: StyleProp;
    iconFill?: string;
    iconHoverFill?: string;
    /**
     * Needed for `iconRight` to appear; giving the icon alone draws nothing.
     */
    shouldShowRightIcon?: boolean;
    iconRight?: ImageAsset;
    iconRightStyles?: StyleProp;
    iconWrapperStyles?: StyleProp;
    isContentCentered?: boolean;

    /**
     * Blocks presses as `isDisabled` does, but without the faded look of a disabled button.
     */
    isLoading?: boolean;
    isDisabled?: boolean;
    disabledStyle?: StyleProp;
    /**
     * Changes the look only: the button still takes no presses.
     */
    shouldStayNormalOnDisable?: boolean;

    /**
     * The event comes from the pressable for a pointer press, but is the browser's own
     * `KeyboardEvent` when the Enter listener calls this.
     */
    onPress?: (event?: SyntheticEvent<HTMLElement> | globalThis.KeyboardEvent) => void;
    onLongPress?: PressableWithDimmingProps['onLongPress'];
    onPressIn?: PressableWithDimmingProps['onPressIn'];
    onPressOut?: PressableWithDimmingProps['onPressOut'];
    onMouseDown?: PressableWithDimmingProps['onMouseDown'];
    onLayout?: PressableWithDimmingProps['onLayout'];
    isLongPressDisabled?: boolean;

    /** Whether the Enter key presses the button while its screen is in front. */
    pressOnEnter?: boolean;
    /** The same on a screen that is not in front. */
    isPressOnEnterActive?: boolean;
    /** Place among the buttons that listen to Enter; 0 is the front. */
    enterKeyEventListenerPriority?: number;
    /** Whether the next listener hears the key too. */
    allowBubble?: boolean;

    style?: StyleProp;
    innerStyles?: StyleProp;
    textStyles?: StyleProp;
    textHoverStyles?: StyleProp;
    hoverStyles?: StyleProp;
    shouldUseDefaultHover?: boolean;
    shouldRemoveLeftBorderRadius?: boolean;
    shouldRemoveRightBorderRadius?: boolean;
    isSplitButton?: boolean;
    shouldBlendOpacity?: boolean;
    /** The button lies inside another pressable. */
    isNested?: boolean;
    /** A press ends a flow, pays, merges or deletes. So it counts only once the button has settled. Red buttons are decisive by themselves. */
    isDecisive?: boolean;
    tabIndex?: 0 | -1;

    /** Given by a button that opens a menu. */
    isMenuOpen?: boolean;
    /** Given by a button that turns something on and off. */
    isOn?: boolean;

    id?: string;
    testID?: string;
    /**
     * Without it the name comes from the content, except while loading, when `text` is used.
     */
    accessibilityLabel?: string;
    /** Drawn instead of the caption and icons. */
    children?: ReactNode;
    ref?: PressableWithDimmingProps['ref'];
}

/**
 * Hover is known only inside the pressable's render function, so it travels down as a prop and
 * neither `Content` nor `Caption` keeps state for it.
 */
type ContentProps = ButtonProps & {isHovered: boolean};

/**
 * Draws one or two lines of text. The order of the style list matters where later entries override
 * earlier ones: the caller's `textStyles` follow the button's own colours, the link styles follow
 * the caller's, and the transparency for loading comes last.
 */
function Caption({isHovered, ...props}: ContentProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {text, secondLineText, extraSmall, small, large, link, isLoading} = props;
    const sizeStyle =
        (extraSmall && styles.buttonExtraSmallText) ||
        (small && styles.buttonSmallText) ||
        (large && styles.buttonLargeText) ||
        styles.buttonMediumText;
    const caption = (
        <Text
            numberOfLines={1}
            dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
            style={[
                styles.pointerEventsNone,
                styles.buttonText,
                sizeStyle,
                props.success && styles.buttonSuccessText,
                props.danger && styles.buttonDangerText,
                !!props.icon && styles.textAlignLeft,
                !!secondLineText && styles.pb0,
                isHovered && props.textHoverStyles,
                link && [styles.fontWeightNormal, styles.textLabel],
                props.textStyles,
                link && styles.link,
                link && isHovered && {color: theme.linkHover},
                isLoading && styles.opacity0,
            ]}
        >
            {text}
        </Text>
    );
    // A single line goes out without a wrapper, so it is a direct child of whatever `Content` or
    // the pressable lays out.
    if (!secondLineText) {
        return caption;
    }
    // Both lines get the loading transparency separately, and both keep their space, so the button
    // does not shrink under the spinner.
    return (
        <View style={[styles.alignItemsCenter, styles.flexShrink1, styles.mw100]}>
            {caption}
            <Text
                numberOfLines={1}
                style={[
                    styles.pointerEventsNone,
                    styles.buttonTwoLineText,
                    styles.textExtraSmallSupporting,
                    styles.textWhite,
                    styles.textBold,
                    isLoading && styles.opacity0,
                ]}
            >
                {secondLineText}
            </Text>
        </View>
    );
}

/**
 * Chooses the simplest content that will do: the caller's children, else the bare caption, else a
 * row with icons around the caption.
 */
function Content(props: ContentProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {
        children,
        text,
        icon,
        iconRight,
        shouldShowRightIcon,
        isHovered,
        isLoading,
        extraSmall,
        small,
        medium,
        large,
        success,
        danger,
        link,
    } = props;
    // Empty children such as null fall through to the caption and icons.
    if (children) {
        return children;
    }
    const caption = !!text && <Caption {...props} />;
    // A null `icon` counts as no icon. Without icons on either side there is no row, so
    // `iconWrapperStyles` and `isContentCentered` have no effect here.
    if (!icon && !shouldShowRightIcon) {
        return caption;
    }

    // A link's colour goes before the light one, so a link that is also `success` gets
    // `theme.link`.
    const defaultFill = (link && theme.link) || (success || danger ? theme.textLight : theme.text);
    // The two fills do not stand in for each other. With only `iconFill` set, a hovered icon takes
    // the default fill, and both icons share the result.
    const fill = (isHovered ? props.iconHoverFill : props.iconFill) ?? defaultFill;
    const hasSize = extraSmall || small || medium || large;
    // The props arrive here as the caller gave them, without the default size that `PushButton`
    // works out for itself, so medium is filled in again for the icons.
    const size = {extraSmall, small, medium: medium || !hasSize, large, isButtonIcon: true, fill};
    // The space belongs to the left icon and is applied only if there is text; an icon alone gets
    // no margin that would push it off centre.
    const gap = extraSmall ? styles.mr1 : styles.mr2;
    return (
        <View
            style={[
                styles.flexRow,
                styles.mw100,
                props.isContentCentered ? styles.justifyContentCenter : styles.justifyContentBetween,
                isLoading && styles.opacity0,
                props.iconWrapperStyles,
            ]}
        >
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.flexShrink1]}>
                {!!icon && (
                    <View style={[!!text && gap, props.iconStyles]}>
                        <Icon src={icon} {...size} />
                    </View>
                )}
                {caption}
            </View>
            {shouldShowRightIcon && (
                <View style={[styles.justifyContentCenter, extraSmall ? styles.ml1 : styles.ml2, props.iconRightStyles]}>
                    <Icon src={iconRight} {...size} />
                </View>
            )}
        </View>
    );
}

/**
 * Draws the pressable and, on request, the Enter listener beside it. A settling button is not
 * disabled: it keeps its look and can hold the focus, and just its `onPress` is swapped for an
 * empty function.
 */
function PushButton({isSettling = false, ...props}: ButtonProps & {isSettling?: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {text, icon, extraSmall, small, medium, large, success = false, danger = false, link = false} = props;
    const {isLoading = false, isDisabled = false, shouldUseDefaultHover = true, shouldStayNormalOnDisable = false} = props;
    const {shouldShowRightIcon = false, isNested = false} = props;
    // The empty function serves both a settling button and one without a handler, so the Enter
    // listener can call `onPress` without checking. Enter on a settling button is still used up
    // and does not act elsewhere.
    const onPress = (!isSettling && props.onPress) || (() => {});

    // Completes style names such as `buttonSuccessHovered`, so the spelling has to match the keys
    // in the styles. With both flags set, `success` wins.
    const kind = (success && 'Success') || (danger && 'Danger') || 'Default';
    const sizes = {extraSmall, small, medium: medium || (!extraSmall && !small && !large), large};
    // Affects styles only; the pressable and the Enter listener are given `isDisabled` itself.
    const looksDisabled = isDisabled && !shouldStayNormalOnDisable;
    // Colours the spinner, which stands where the caption was. Unlike the icons it takes no link
    // colour.
    const captionColor = success || danger ? theme.textLight : theme.text;

    // An undefined `isMenuOpen` leaves out the menu attributes, whereas false announces a closed
    // menu, so callers without a menu must not pass false. In the style list the hover, press and
    // disabled styles come after the caller's `style`, which therefore describes the button at
    // rest. The spinner is positioned absolutely and adds nothing to the size.
    return (
        <>
            {props.pressOnEnter && (
                <KeyboardShortcutComponent
                    isDisabled={isDisabled}
                    isLoading={isLoading}
                    onPress={onPress}
                    allowBubble={props.allowBubble}
                    enterKeyEventListenerPriority={props.enterKeyEventListenerPriority}
                    isPressOnEnterActive={props.isPressOnEnterActive}
                />
            )}
            <PressableWithDimming
                ref={props.ref}
                id={props.id}
                testID={props.testID}
                dataSet={{settling: isSettling || undefined}}
                accessibilityLabel={props.accessibilityLabel ?? (isLoading ? text : undefined)}
                aria-haspopup={props.isMenuOpen === undefined ? undefined : 'menu'}
                aria-expanded={props.isMenuOpen}
                aria-pressed={props.isOn}
                aria-busy={isLoading || undefined}
                role={getButtonRole(isNested)}
                isNested={isNested}
                tabIndex={props.tabIndex}
                disabled={isDisabled || isLoading}
                onPress={onPress}
                onLongPress={props.isLongPressDisabled ? undefined : props.onLongPress}
                onPressIn={props.onPressIn}
                onPressOut={props.onPressOut}
                onMouseDown={props.onMouseDown}
                onLayout={props.onLayout}
                shouldBlendOpacity={props.shouldBlendOpacity}
                pressDimmingValue={1}
                style={({hovered, pressed}) => [
                    styles.button,
                    styles.userSelectNone,
                    StyleUtils.getButtonStyleWithIcon(styles, sizes, !!icon, !!text, shouldShowRightIcon),
                    kind === 'Success' && styles.buttonSuccess,
                    kind === 'Danger' && styles.buttonDanger,
                    link && styles.bgTransparent,
                    props.shouldRemoveLeftBorderRadius && styles.noLeftBorderRadius,
                    props.shouldRemoveRightBorderRadius && styles.noRightBorderRadius,
                    props.style,
                    props.innerStyles,
                    shouldUseDefaultHover && !link && hovered && styles[`button${kind}Hovered`],
                    !link && pressed && styles[`button${kind}Pressed`],
                    hovered && props.hoverStyles,
                    looksDisabled && [styles.buttonOpacityDisabled, props.disabledStyle],
                    isLoading && !isDisabled && styles.cursorDefault,
                ]}
            >
                {({hovered}) => (
                    <>
                        <Content {...props} isHovered={hovered} />
                        {isLoading && (
                            <ActivityIndicator color={captionColor} size={extraSmall ? 14 : small ? 16 : 20} style={styles.pAbsolute} />
                        )}
                    </>
                )}
            </PressableWithDimming>
        </>
    );
}

/**
 * A component of its own, because hooks cannot be called conditionally and only decisive buttons
 * need this one.
 */
function DecisiveButton(props: ButtonProps) {
    // A change in either line makes a new key and restarts the wait: `Pay $5.00` becoming `Pay
    // $6.00` has to settle again. A missing line is joined as empty text.
    const isSettled = useIsSettled([props.text, props.secondLineText].join());
    return <PushButton {...props} isSettling={!isSettled} />;
}

/** A push button. While it is loading its caption gives way to a spinner and its size stays. */
export function Button({isDecisive, ...props}: ButtonProps) {
    // An explicit false beats `danger`: a red button with `isDecisive={false}` acts at once, while
    // one that leaves it undefined waits. Switching between the two branches changes the component
    // type, so React mounts the button anew and a decisive one starts unsettled.
    return (isDecisive ?? props.danger) ? <DecisiveButton {...props} /> : <PushButton {...props} />;
}

/*
 * Lays out one row of optional parts: icon, free content, text, a button and a close button, each
 * drawn only when its own value or flag allows it. The hover state comes down from the surrounding
 * wrapper and changes the background and the icon color together. Nothing is remembered here:
 * closing and pressing are only reported through the callbacks, so the owner has to stop rendering
 * the banner to make it go away.
 */
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getButtonState} from '@src/libs/platform/getButtonState';
import type {StyleProp} from '@src/styles';
import {Button} from '@src/components/controls/Button';
import {Hoverable} from '@src/components/controls/Hoverable';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {Text} from '@src/components/controls/Text';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';

/**
 * Every prop may be left out, and the flags default to false, so a banner given only a text shows
 * just that text. A callback alone brings up neither the icon nor one of the two buttons.
 */
interface BannerProps {
    text?: string;
    /** Stands before the text. */
    content?: ReactNode;
    /**
     * Leaving it out gives the info icon, because a default value replaces undefined only. Passing
     * null keeps the place empty even while shouldShowIcon is true.
     */
    icon?: ImageAsset | null;
    /**
     * The close button needs both this and shouldShowCloseButton. Its presence also counts for the
     * hover highlight, whether or not the button is drawn.
     */
    onClose?: () => void;
    /** The text was pressed. */
    onPress?: () => void;
    onButtonPress?: () => void;
    containerStyles?: StyleProp;
    /**
     * Reaches the plain text only; the branch that renders markup doesn't read it.
     */
    textStyles?: StyleProp;
    /** The text carries markup. */
    shouldRenderHTML?: boolean;
    shouldShowIcon?: boolean;
    shouldShowCloseButton?: boolean;
    shouldShowButton?: boolean;
}

/** A notice in the page, with what can be done about it. */
export function Banner({
    text,
    content,
    icon = icons.info,
    onClose,
    onPress,
    onButtonPress,
    containerStyles,
    textStyles,
    shouldRenderHTML = false,
    shouldShowIcon = false,
    shouldShowCloseButton = false,
    shouldShowButton = false,
}: BannerProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    // Without onPress this is undefined, and spreading undefined adds no props, so a plain notice
    // gets no button role and no tab stop.
    const pressable = onPress && {role: CONST.ROLE.BUTTON, tabIndex: 0, onPress};
    return (
        <Hoverable>
            {(isHovered) => {
                // The highlight needs all three conditions. A banner with onPress but no onClose,
                // for example, keeps its resting background even under the pointer, and so does
                // one that can only be closed.
                const isHighlighted = !!onClose && !!onPress && isHovered;
                return (
                    <View
                        style={[
                            styles.flexRow,
                            styles.alignItemsCenter,
                            styles.gap3,
                            styles.ph4,
                            styles.pv3,
                            styles.borderRadiusComponentLarge,
                            isHighlighted ? styles.activeComponentBG : styles.hoveredComponentBG,
                            containerStyles,
                        ]}
                    >
                        {shouldShowIcon && !!icon && <Icon src={icon} fill={StyleUtils.getIconFillColor(getButtonState(isHighlighted))} />}
                        {content}
                        {!!text &&
                            (shouldRenderHTML ? (
                                <View style={styles.flex1}>
                                    <RenderHTML html={text} />
                                </View>
                            ) : (
                                <Text
                                    {...pressable}
                                    style={[styles.flex1, styles.breakWord, !!onPress && styles.cursorPointer, textStyles]}
                                    onKeyDown={(event) => {
                                        // A role and a tab index make the text focusable but bring
                                        // no key handling of their own, so Enter and Space are
                                        // handled here to match a press. Other keys pass through
                                        // untouched.
                                        if (onPress && (event.key === 'Enter' || event.key === ' ')) {
                                            // Space would otherwise scroll the page as well as
                                            // press the text.
                                            event.preventDefault();
                                            onPress();
                                        }
                                    }}
                                >
                                    {text}
                                </Text>
                            ))}
                        {shouldShowButton && <Button small success text={translate('common.chatNow')} onPress={() => onButtonPress?.()} />}
                        {shouldShowCloseButton && !!onClose && (
                            <Tooltip text={translate('common.close')}>
                                <PressableWithoutFeedback
                                    role={CONST.ROLE.BUTTON}
                                    accessibilityLabel={translate('common.close')}
                                    onPress={() => onClose()}
                                >
                                    <Icon src={icons.close} fill={theme.icon} />
                                </PressableWithoutFeedback>
                            </Tooltip>
                        )}
                    </View>
                );
            }}
        </Hoverable>
    );
}

/*
 * Renders a short label with an optional icon, either as a plain box or as a button. Both forms
 * share the same content and the same style function, which takes the pressed state so that the
 * button can change colour. The flags for success and error reach the colour helpers for the
 * ground and for the icon.
 */
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Icon} from './Icon';
import {PressableWithoutFeedback} from './Pressable';
import type {PressEvent} from './Pressable';
import {Text} from './Text';
import {View} from './View';

export interface BadgeProps {
    /** One line. */
    text: string;
    success?: boolean;
    error?: boolean;
    /** The badge is a button. */
    pressable?: boolean;
    /**
     * Has no effect unless `pressable` is set, since the plain form isn't given a handler.
     */
    onPress?: (event: PressEvent) => void;
    /**
     * Compared with the ad hoc environment alone, to choose the colours. Any other value gives the
     * same result as the default.
     */
    environment?: string;
    icon?: ImageAsset;
    iconStyles?: StyleProp;
    shouldUseXXSmallIcon?: boolean;
    /**
     * Placed last in the badge's style list, after the colours.
     */
    badgeStyles?: StyleProp;
    textStyles?: StyleProp;
    /** Only read: a list with `offlineFeedbackDeleted` marks a deleted item. */
    style?: StyleProp;
}

/** A word or two on a small coloured ground. */
export function Badge({
    text,
    success = false,
    error = false,
    pressable = false,
    onPress = () => {},
    environment = CONST.ENVIRONMENT.DEV,
    icon,
    iconStyles,
    shouldUseXXSmallIcon = false,
    badgeStyles,
    textStyles,
    style,
}: BadgeProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    // `includes` compares by identity, so the list must hold the theme's own style object
    // directly. A single style or a nested list isn't recognised. The rest of `style` is not
    // applied to the badge.
    const isDeleted = Array.isArray(style) && style.includes(styles.offlineFeedbackDeleted);
    const iconSize = shouldUseXXSmallIcon ? variables.iconSizeXXSmall : variables.iconSizeExtraSmall;

    // Called with false for the plain form and with the live pressed state for the button, so the
    // two look alike at rest.
    const getStyle = (isPressed: boolean): StyleProp => [
        styles.defaultBadge,
        styles.alignItemsCenter,
        styles.ml2,
        StyleUtils.getBadgeColorStyle(success, error, isPressed, environment === CONST.ENVIRONMENT.ADHOC),
        badgeStyles,
    ];
    // The deleted style goes on the text itself, not on the box around it. The text is held to one
    // line, and the button uses the full `text` as its accessible name.
    const content = (
        <>
            {!!icon && (
                <View style={[styles.mr1, iconStyles]}>
                    <Icon src={icon} width={iconSize} height={iconSize} fill={StyleUtils.getIconColorStyle(success, error)} />
                </View>
            )}
            <Text numberOfLines={1} style={[styles.badgeText, styles.textStrong, textStyles, isDeleted && styles.offlineFeedbackDeleted]}>
                {text}
            </Text>
        </>
    );
    if (!pressable) {
        return <View style={getStyle(false)}>{content}</View>;
    }
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={text}
            style={({pressed}) => getStyle(pressed)}
            onPress={onPress}
        >
            {content}
        </PressableWithoutFeedback>
    );
}

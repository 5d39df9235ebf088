/*
 * Draws an avatar as one button with a tooltip and, while the button is enabled, a small edit icon
 * in the lower right corner. The props of the avatar are gathered in a rest object and passed on
 * to Avatar. The type is taken out of them first, because the button needs it for its own outline
 * as well, and is then handed over again. The button reports whether it is hovered to a render
 * function, which colours the edit icon by it.
 */
import type {ReactNode, Ref} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import type {PendingAction} from '@src/types/lodex/OfflineFeedback';
import {Avatar} from './Avatar';
import type {AvatarProps} from './Avatar';
import {Icon} from '@src/components/controls/Icon';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import type {PressableWithoutFeedbackProps} from '@src/components/controls/Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';

/**
 * An avatarID alone does not bring up an Avatar: with neither source nor name DefaultAvatar is
 * drawn, or nothing if that is left out too. The fallbackIcon therefore matters only once there is
 * a source or a name.
 */
interface AvatarButtonWithIconProps extends Pick<AvatarProps, 'source' | 'avatarID' | 'fallbackIcon' | 'size' | 'type' | 'name'> {
    /** What the button does. */
    text: string;
    onPress: PressableWithoutFeedbackProps['onPress'];
    /** Stands in where there is no avatar at all. */
    DefaultAvatar?: ReactNode;
    /**
     * Reaches only the wrapper around the avatar, so the edit icon stays outside the offline
     * feedback.
     */
    pendingAction?: PendingAction | null;
    editIcon?: ImageAsset;
    /**
     * Stands last in the icon's list of styles, after the hover background.
     */
    editIconStyle?: StyleProp;
    /**
     * Goes to the button around the avatar, not to the picture.
     */
    avatarStyle?: StyleProp;
    /**
     * Also takes away the tooltip and the edit icon, so nothing then hints that the avatar can be
     * changed.
     */
    disabled?: boolean;
    disabledStyle?: StyleProp;
    /** For a menu that opens beside the avatar. */
    anchorRef?: Ref<HTMLDivElement>;
}

/** An avatar that can be changed. */
export function AvatarButtonWithIcon({
    text,
    onPress,
    DefaultAvatar,
    pendingAction,
    editIcon = icons.pencil,
    editIconStyle,
    avatarStyle,
    disabled = false,
    disabledStyle,
    anchorRef,
    type = CONST.ICON_TYPE_AVATAR,
    ...avatar
}: AvatarButtonWithIconProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <Tooltip text={text} shouldRender={!disabled}>
            <PressableWithoutFeedback
                ref={anchorRef}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={text}
                disabled={disabled}
                disabledStyle={disabledStyle}
                onPress={onPress}
                style={[styles.pRelative, type === CONST.ICON_TYPE_AVATAR && [styles.alignSelfCenter, {borderRadius: '50%'}], avatarStyle]}
            >
                {({hovered}) => (
                    <>
                        <OfflineWithFeedback pendingAction={pendingAction}>
                            {avatar.source || avatar.name ? <Avatar {...avatar} type={type} /> : DefaultAvatar}
                        </OfflineWithFeedback>
                        {!disabled && (
                            <View
                                style={[
                                    styles.smallEditIcon,
                                    {position: 'absolute', right: 0, bottom: 0, boxShadow: `0 0 0 2px ${theme.appBG}`},
                                    hovered && {backgroundColor: theme.buttonHoveredBG},
                                    editIconStyle,
                                ]}
                            >
                                <Icon
                                    small
                                    src={editIcon}
                                    fill={hovered ? theme.iconHovered : theme.icon}
                                    testID="avatar-button-edit-icon"
                                />
                            </View>
                        )}
                    </>
                )}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}

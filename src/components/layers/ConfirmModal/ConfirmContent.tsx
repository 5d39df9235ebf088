/*
 * Lays out a confirmation from top to bottom: image, icon, title with an optional close button,
 * prompt, then the answers. It holds no state; presses go straight to onConfirm and onCancel.
 * ConfirmContent chooses between row and stack by the width of the screen and hands its props on
 * to Buttons, which settles order, colours and default texts.
 */
import type {ReactNode, Ref} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Button} from '@src/components/controls/Button';
import {Header} from '@src/components/screen/Header';
import {Icon} from '@src/components/controls/Icon';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface ConfirmContentProps {
    title?: string;
    /** The question, or what is drawn in its place. */
    prompt?: ReactNode;
    /**
     * Set on the element around the prompt, so that a dialog can name it as its description.
     */
    promptID?: string;
    /**
     * An empty text counts as none and gives way to the translated "yes"; cancelText does the same
     * with "no".
     */
    confirmText?: string;
    cancelText?: string;
    onConfirm: () => void;
    /**
     * Called by the cancel button and by the close icon alike, so the two cannot be told apart.
     */
    onCancel?: () => void;
    success?: boolean;
    /**
     * Wins over success, which is on by default: a dangerous question needs only this flag.
     */
    danger?: boolean;
    /**
     * Has an effect only while offline; with a connection the button stays enabled.
     */
    shouldDisableConfirmButtonWhenOffline?: boolean;
    shouldShowCancelButton?: boolean;
    shouldCenterContent?: boolean;
    /** Whether the buttons stand one above the other. */
    shouldStackButtons?: boolean;
    /**
     * Puts cancel on top of a stack. A row is not affected, as cancel comes first there anyway.
     */
    shouldReverseStackedButtons?: boolean;
    isConfirmLoading?: boolean;

    iconSource?: ImageAsset;
    /**
     * Width and height fall back separately to the size of a menu icon.
     */
    iconWidth?: number;
    iconHeight?: number;
    /** A colour; false keeps the icon's own. */
    iconFill?: string | false;
    iconAdditionalStyles?: StyleProp;
    shouldCenterIcon?: boolean;
    /**
     * Independent of iconSource: with both set, the image stands above the icon.
     */
    image?: ImageAsset;
    imageStyles?: StyleProp;
    shouldShowDismissIcon?: boolean;

    titleStyles?: StyleProp;
    titleContainerStyles?: StyleProp;
    /**
     * Applies to a prompt given as a string. Other content brings its own styles.
     */
    promptStyles?: StyleProp;
    contentStyles?: StyleProp;
    /**
     * Lets the dialog around this put the focus on the confirm button.
     */
    confirmButtonRef?: Ref<HTMLDivElement>;
}

function Buttons(props: ConfirmContentProps & {isStacked: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isStacked, success = true, danger = false, shouldReverseStackedButtons = false, shouldShowCancelButton = true} = props;
    // Buttons fill the width only in a stack; in a row they keep their own and stand at the end.
    const buttonStyle = isStacked && styles.w100;

    // The keys here and on cancel let React move the buttons when a change of width swaps their
    // order. Without them the elements would be matched by position, and the focus could end up on
    // the other answer.
    const confirm = (
        <Button
            key="confirm"
            ref={props.confirmButtonRef}
            success={success && !danger}
            danger={danger}
            isDecisive
            pressOnEnter
            isPressOnEnterActive
            large={isStacked}
            style={buttonStyle}
            text={props.confirmText || translate('common.yes')}
            onPress={props.onConfirm}
            isLoading={props.isConfirmLoading}
            isDisabled={isOffline && props.shouldDisableConfirmButtonWhenOffline}
        />
    );
    // False when there is no cancel button, which React skips in the list below.
    const cancel = shouldShowCancelButton && (
        <Button
            key="cancel"
            large={isStacked}
            style={buttonStyle}
            text={props.cancelText || translate('common.no')}
            onPress={props.onCancel}
        />
    );
    // In a row the safe button stands first, in a stack the one that the dialog is about
    const isConfirmFirst = isStacked && !shouldReverseStackedButtons;
    return (
        <View style={[styles.mt6, styles.gap2, !isStacked && [styles.flexRow, styles.justifyContentEnd]]}>
            {isConfirmFirst ? [confirm, cancel] : [cancel, confirm]}
        </View>
    );
}

/** What stands in a confirmation: picture, title, question and buttons. */
export function ConfirmContent(props: ConfirmContentProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // An omitted prompt becomes an empty string, so it takes the string branch below and draws
    // nothing. Stacking is on by default but takes effect only on a small screen.
    const {title = '', prompt = '', promptID, image, iconSource, shouldCenterContent = false, shouldStackButtons = true} = props;
    // iconFill has three cases: a colour is used as it is, undefined takes the icon colour of the
    // theme, and false passes no fill at all.
    const {iconFill, shouldCenterIcon = false} = props;
    // Shared by the title and a string prompt. The icon is centred by this setting too, or by
    // shouldCenterIcon alone.
    const centered = shouldCenterContent && styles.textAlignCenter;

    return (
        <View style={[styles.m6, props.contentStyles]}>
            {!!image && (
                <View style={[styles.mb5, styles.alignItemsCenter, props.imageStyles]}>
                    <ImageSVG src={image} width={variables.modalTopIconWidth} height={variables.modalTopIconHeight} />
                </View>
            )}
            {!!iconSource && (
                <View style={[styles.mb4, (shouldCenterIcon || shouldCenterContent) && styles.alignItemsCenter]}>
                    <Icon
                        src={iconSource}
                        width={props.iconWidth ?? variables.menuIconSize}
                        height={props.iconHeight ?? variables.menuIconSize}
                        fill={iconFill === false ? undefined : (iconFill ?? theme.icon)}
                        additionalStyles={props.iconAdditionalStyles}
                    />
                </View>
            )}
            <View style={[styles.flexRow, styles.gap2, props.titleContainerStyles]}>
                <Header title={title} textStyles={[styles.preWrap, centered, props.titleStyles]} />
                {props.shouldShowDismissIcon && (
                    <PressableWithoutFeedback accessibilityLabel={translate('common.close')} onPress={props.onCancel}>
                        <Icon src={icons.close} fill={theme.icon} />
                    </PressableWithoutFeedback>
                )}
            </View>
            {typeof prompt === 'string' ? (
                !!prompt && (
                    <Text nativeID={promptID} style={[styles.mt2, centered, props.promptStyles]}>
                        {prompt}
                    </Text>
                )
            ) : (
                <View nativeID={promptID} style={styles.mt2}>
                    {prompt}
                </View>
            )}
            <Buttons {...props} isStacked={shouldStackButtons && isSmallScreenWidth} />
        </View>
    );
}

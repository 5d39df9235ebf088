/*
 * Draws a receipt icon in an empty frame, which can be pressed to add a receipt. The same content
 * and look go into a plain view or a button, depending on whether there is an onPress and it isn't
 * disabled. Since no picture has to load, onLoad is called right after mounting.
 */
import {useEffect, useEffectEvent} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';

interface ReceiptEmptyStateProps {
    onPress?: () => void;
    /**
     * Takes away both the press and the invitation to add a receipt.
     */
    disabled?: boolean;
    /** The sign alone, without the invitation to add a receipt. */
    isThumbnail?: boolean;
    /** A thumbnail has a frame of its own only there. */
    isInMoneyRequestView?: boolean;
    /**
     * Fills the parent's height in place of the fixed height of a receipt thumbnail.
     */
    shouldUseFullHeight?: boolean;
    style?: StyleProp;
    onLoad?: () => void;
    /** Of what is said beside it, such as that a receipt is required. */
    'aria-describedby'?: string;
}

/** Where the receipt of an expense would be. */
export function ReceiptEmptyState({
    onPress,
    disabled = false,
    isThumbnail,
    isInMoneyRequestView,
    shouldUseFullHeight,
    style,
    onLoad,
    ...props
}: ReceiptEmptyStateProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Reads the latest onLoad, so that the effect below can run once and needs no dependency on
    // it.
    const tellLoaded = useEffectEvent(() => onLoad?.());
    useEffect(() => tellLoaded(), []);

    const size = variables.eReceiptEmptyIconWidth;
    // Only a thumbnail outside the money request view is a filled area without a border; the other
    // cases get the dashed frame. The caller's style stands last, so it can override the height
    // and the frame.
    const look = [
        styles.alignItemsCenter,
        styles.justifyContentCenter,
        styles.gap2,
        styles.w100,
        shouldUseFullHeight ? styles.h100 : {height: variables.receiptThumbnailHeight},
        isThumbnail && !isInMoneyRequestView
            ? styles.activeComponentBG
            : {border: `1px dashed ${theme.borderStrong}`, borderRadius: variables.componentBorderRadiusCard},
        style,
    ];
    const content = (
        <>
            <Icon src={icons.receipt} fill={theme.borderStrong} width={size} height={size} />
            {!isThumbnail && !disabled && (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
                    <Icon src={icons.plus} small fill={theme.icon} />
                    <Text style={styles.textLabelSupporting}>{translate('receipt.addReceipt')}</Text>
                </View>
            )}
        </>
    );
    // The plain view leaves out the remaining props, so aria-describedby reaches the button alone.
    if (!onPress || disabled) {
        return <View style={look}>{content}</View>;
    }
    return (
        <PressableWithoutFeedback
            {...props}
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate('receipt.upload')}
            onPress={onPress}
            style={({hovered}) => [look, hovered && styles.hoveredComponentBG]}
        >
            {content}
        </PressableWithoutFeedback>
    );
}

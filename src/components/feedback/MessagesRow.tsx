/*
 * Draws a list of messages with an optional close button next to it, and draws nothing when there
 * are no messages. The messages and the two upload handlers go on unchanged to `DotMessageList`,
 * while closing is reported through `onClose`. The row keeps no state, so it stays on screen until
 * the caller passes an empty set.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {ReceiptError} from '@src/types/lodex/expenses/Transaction';
import {DotMessageList} from './DotMessageList';
import type {DotMessageListProps} from './DotMessageList';

interface MessagesRowProps {
    /** Texts, or keys of texts, by their time stamps. */
    messages?: DotMessageListProps['messages'];
    type: DotMessageListProps['type'];
    onClose?: () => void;
    /** Says what closing does, where that is more than putting the notices away. */
    closeLabel?: string;
    containerStyles?: StyleProp;
    /**
     * False leaves out the button and its tooltip, and then `onClose` is not called from here.
     */
    canDismiss?: boolean;
    /**
     * Like `retryUpload`, this is for the list alone; the close button does not call it.
     */
    dismissError?: () => void;
    retryUpload?: (file: ReceiptError) => void;
}

/** Notices beside the thing that they are about, with a button that puts them away. */
export function MessagesRow({
    messages = {},
    type,
    onClose = () => {},
    closeLabel,
    containerStyles,
    canDismiss = true,
    dismissError,
    retryUpload,
}: MessagesRowProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Serves as both the tooltip and the accessible name, so the two cannot drift apart.
    const label = closeLabel ?? translate('common.close');
    // Keys are counted, not values, so an entry without a text still brings up the row. The check
    // stands after the hooks because React needs the same hooks to run in each render, with or
    // without messages.
    if (Object.keys(messages).length === 0) {
        return null;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, containerStyles]}>
            <DotMessageList messages={messages} type={type} dismissError={dismissError} retryUpload={retryUpload} style={styles.flex1} />
            {canDismiss && (
                <Tooltip text={label}>
                    <PressableWithoutFeedback
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={label}
                        style={({hovered}) => [
                            {padding: 6, borderRadius: variables.componentBorderRadiusSmall},
                            hovered && {backgroundColor: theme.activeComponentBG},
                        ]}
                        onPress={onClose}
                    >
                        <Icon src={icons.close} small fill={theme.icon} />
                    </PressableWithoutFeedback>
                </Tooltip>
            )}
        </View>
    );
}

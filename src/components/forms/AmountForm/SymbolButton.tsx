/*
 * Shows a symbol as text and, where it may be pressed, wraps that text in a button with a chevron,
 * a tooltip and a hover colour. Both forms use the same text element, so the symbol looks alike in
 * either. The press is passed on without its event, and nothing is chosen or stored here.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {Tooltip} from '@src/components/layers/Tooltip';
import {amountTextStyle} from './amountTextStyle';

interface SymbolButtonProps {
    symbol: string;
    /**
     * Without it the button still shows but a press does nothing; isSymbolPressable alone decides
     * on the button.
     */
    onSymbolButtonPress?: () => void;
    isSymbolPressable?: boolean;
    textStyle?: StyleProp;
}

/** The currency or unit beside an amount. Where it can be pressed it leads to the choice of another one. */
export function SymbolButton({symbol, onSymbolButtonPress = () => {}, isSymbolPressable = true, textStyle}: SymbolButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The caller's textStyle comes last and so wins over the font and the supporting colour.
    const text = (
        <Text shouldUseDefaultLineHeight={false} style={[amountTextStyle, {color: theme.textSupporting}, textStyle]}>
            {symbol}
        </Text>
    );
    // Bare text has no button role, tooltip or chevron, so nothing offers a press that would lead
    // nowhere.
    if (!isSymbolPressable) {
        return text;
    }
    return (
        <Tooltip text={translate('common.selectSymbolOrCurrency')}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.selectSymbolOrCurrency')}
                style={({hovered, pressed}) => [
                    styles.flexRow,
                    styles.alignItemsCenter,
                    styles.gap1,
                    styles.ph1,
                    {borderRadius: variables.componentBorderRadius},
                    hovered && {backgroundColor: theme.hoverComponentBG},
                    pressed && {backgroundColor: theme.activeComponentBG},
                ]}
                onPress={() => onSymbolButtonPress()}
            >
                <Icon src={icons['chevron-down']} small fill={theme.icon} />
                {text}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}

import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Icon} from './Icon';
import {PressableWithoutFeedback} from './Pressable';
import {View} from './View';

interface PrevNextButtonsProps {
    isPrevButtonDisabled: boolean;
    isNextButtonDisabled: boolean;
    onPrevious: () => void;
    onNext: () => void;
}

/** Steps through a row of pages, such as the reports that a search has found. */
export function PrevNextButtons({isPrevButtonDisabled, isNextButtonDisabled, onPrevious, onNext}: PrevNextButtonsProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const buttons = [
        {label: translate('common.previous'), icon: icons['chevron-left'], isDisabled: isPrevButtonDisabled, onPress: onPrevious},
        {label: translate('common.next'), icon: icons['chevron-right'], isDisabled: isNextButtonDisabled, onPress: onNext},
    ];
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
            {buttons.map(({label, icon, isDisabled, onPress}) => (
                <PressableWithoutFeedback
                    key={label}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={label}
                    disabled={isDisabled}
                    onPress={() => onPress()}
                    style={({hovered, pressed}) => [
                        styles.alignItemsCenter,
                        styles.justifyContentCenter,
                        {
                            width: variables.componentSizeSmall,
                            height: variables.componentSizeSmall,
                            borderRadius: variables.componentBorderRadius,
                        },
                        hovered && {backgroundColor: theme.hoverComponentBG},
                        pressed && {backgroundColor: theme.activeComponentBG},
                        isDisabled && styles.buttonOpacityDisabled,
                    ]}
                >
                    <Icon src={icon} small fill={theme.icon} />
                </PressableWithoutFeedback>
            ))}
        </View>
    );
}

import {useState} from 'react';
import type {Ref} from 'react';
import {HeaderWithBackButton} from '@src/components/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/MenuItemWithTopDescription';
import {Modal} from '@src/components/Modal';
import {ScreenWrapper} from '@src/components/ScreenWrapper';
import {SelectionList, SingleSelectListItem} from '@src/components/SelectionList';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/useThemeStyles';

export interface Choice {
    value: string;
    label: string;
    explanation?: string;
}

interface ChoiceRowProps {
    choices: readonly Choice[];
    /** Names the row, and the step that changes it. */
    label: string;
    value?: string;
    onInputChange?: (value: string) => void;
    onBlur?: () => void;
    errorText?: string;
    ref?: Ref<HTMLDivElement>;
}

/** A form's row whose value is one of a few. */
export function ChoiceRow({choices, label, value = '', onInputChange, onBlur, errorText = '', ref}: ChoiceRowProps) {
    const styles = useThemeStyles();
    const [isOpen, setIsOpen] = useState(false);
    const title = choices.find((choice) => choice.value === value)?.label;
    const close = () => {
        setIsOpen(false);
        onBlur?.();
    };
    return (
        <>
            <MenuItemWithTopDescription
                ref={ref}
                shouldShowRightIcon
                title={title}
                description={label}
                descriptionTextStyle={!title && styles.textNormal}
                errorText={errorText}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                onPress={() => setIsOpen(true)}
            />
            <Modal
                type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
                isVisible={isOpen}
                accessibilityLabel={label}
                enableEdgeToEdgeBottomSafeAreaPadding
                onClose={close}
            >
                <ScreenWrapper includePaddingTop={false} enableEdgeToEdgeBottomSafeAreaPadding testID="ChoiceRow">
                    <HeaderWithBackButton title={label} onBackButtonPress={close} />
                    <SelectionList
                        data={choices.map((choice) => ({
                            keyForList: choice.value,
                            text: choice.label,
                            alternateText: choice.explanation,
                            isSelected: choice.value === value,
                        }))}
                        ListItem={SingleSelectListItem}
                        initiallyFocusedItemKey={value}
                        addBottomSafeAreaPadding
                        onSelectRow={({keyForList}) => {
                            onInputChange?.(keyForList);
                            close();
                        }}
                    />
                </ScreenWrapper>
            </Modal>
        </>
    );
}

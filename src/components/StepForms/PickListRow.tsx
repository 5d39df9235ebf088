/*
 * Joins a form row to a docked modal with a searchable list of options. The parent owns the value:
 * a choice goes out as a key through onInputChange, and the row shows it once it comes back as a
 * prop. Only the open state and the search text live here.
 */
import {useState} from 'react';
import type {Ref} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {tokenizedSearch} from '@src/libs/tokenizedSearch';
import {HeaderWithBackButton} from '../HeaderWithBackButton';
import {MenuItemWithTopDescription} from '../MenuItemWithTopDescription';
import {Modal} from '../Modal';
import {ScreenWrapper} from '../ScreenWrapper';
import {SingleSelectListItem} from '../SelectionList';
import {SelectionListWithSections} from '../SelectionListWithSections';

export interface PickListRowProps {
    /** The shown text of each value that can be chosen. */
    optionsList: Readonly<Record<string, string>>;
    /** Names the row. */
    description: string;
    modalHeaderTitle: string;
    searchInputTitle: string;
    /**
     * A key of optionsList, not the text shown for it.
     */
    value?: string;
    onInputChange?: (value: string) => void;
    /**
     * Called when the list closes, with or without a choice, rather than when the row loses focus.
     */
    onBlur?: () => void;
    errorText?: string;
    ref?: Ref<HTMLDivElement>;
}

/** A form's row whose value is chosen from a list that can be searched. */
export function PickListRow({
    optionsList,
    description,
    modalHeaderTitle,
    searchInputTitle,
    value = '',
    onInputChange,
    onBlur,
    errorText = '',
    ref,
}: PickListRowProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isOpen, setIsOpen] = useState(false);
    const [searchText, setSearchText] = useState('');
    // A value that is not in the list gives an empty title, and the description then takes the
    // normal text style.
    const title = optionsList[value] ?? '';

    // Object.entries puts keys that are whole numbers first, in ascending order, so 10 and 2 are
    // listed as 2, 10. Other keys keep the order of the record.
    const options = Object.entries(optionsList).map(([keyForList, text]) => ({keyForList, text, isSelected: keyForList === value}));
    // Only the shown text is searched, not the key.
    const found = tokenizedSearch(options, searchText, ({text}) => [text]);
    // Shared by the back button, the modal's own closing and a choice, so that each of them
    // reports the blur. The search text is left for onModalHide to reset.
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
                description={description}
                descriptionTextStyle={!title && styles.textNormal}
                errorText={errorText}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                onPress={() => setIsOpen(true)}
            />
            <Modal
                type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
                isVisible={isOpen}
                accessibilityLabel={modalHeaderTitle}
                enableEdgeToEdgeBottomSafeAreaPadding
                onClose={close}
                onModalHide={() => setSearchText('')}
            >
                <ScreenWrapper includePaddingTop={false} enableEdgeToEdgeBottomSafeAreaPadding testID="PickListRow">
                    <HeaderWithBackButton title={modalHeaderTitle} onBackButtonPress={close} />
                    <SelectionListWithSections
                        sections={[{data: found}]}
                        ListItem={SingleSelectListItem}
                        textInputLabel={searchInputTitle}
                        textInputValue={searchText}
                        onChangeText={setSearchText}
                        headerMessage={found.length === 0 ? translate('common.noResultsFound') : undefined}
                        initiallyFocusedOptionKey={value}
                        addBottomSafeAreaPadding
                        onSelectRow={({keyForList}) => {
                            // The value goes out before close calls onBlur, so a form that
                            // validates on blur has been told of the choice by then.
                            onInputChange?.(keyForList);
                            close();
                        }}
                    />
                </ScreenWrapper>
            </Modal>
        </>
    );
}

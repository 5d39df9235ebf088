/*
 * Shows the chosen category as a menu row and opens a modal to choose another. It holds no state:
 * the parent owns both the category and the visibility, and hears of changes through the
 * callbacks.
 */
import {unescapeText} from '@commonkit/escapeText';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {CategorySelectorModal} from './CategorySelectorModal';

interface CategorySelectorProps {
    /** The name as it is stored. */
    defaultValue?: string;
    label: string;
    wrapperStyle?: StyleProp;
    focused?: boolean;
    policyID: string | undefined;
    isPickerVisible: boolean;
    showPickerModal: () => void;
    /**
     * May be called more than once for one closing, by the choice and by the modal itself, so it
     * has to set the state to hidden and not toggle it.
     */
    hidePickerModal: () => void;
    setNewCategory: (category: string) => void;
}

/** The row that shows a category and lets another one be chosen. */
export function CategorySelector({
    defaultValue = '',
    label,
    wrapperStyle,
    focused,
    policyID,
    isPickerVisible,
    showPickerModal,
    hidePickerModal,
    setNewCategory,
}: CategorySelectorProps) {
    const styles = useThemeStyles();
    // Unescaped for display alone; the modal gets the stored form, which it compares with the
    // workspace's names.
    const title = unescapeText(defaultValue);
    return (
        <>
            <MenuItemWithTopDescription
                shouldShowRightIcon
                title={title}
                description={label}
                descriptionTextStyle={!title && styles.textNormal}
                wrapperStyle={wrapperStyle}
                focused={focused}
                onPress={showPickerModal}
            />
            <CategorySelectorModal
                policyID={policyID}
                isVisible={isPickerVisible}
                currentCategory={defaultValue}
                label={label}
                onClose={hidePickerModal}
                onCategorySelected={(category) => {
                    setNewCategory(category);
                    hidePickerModal();
                }}
            />
        </>
    );
}

/*
 * Wraps the category list in a docked modal with a header whose title is also the modal's
 * accessible name. A choice goes from the list straight to `onCategorySelected`, while the back
 * button and the modal itself report through `onClose`.
 */
import CONST from '@src/constants/CONST';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {Modal} from '@src/components/layers/Modal';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {WorkspaceCategoryList} from './WorkspaceCategoryList';

interface CategorySelectorModalProps {
    policyID: string | undefined;
    isVisible: boolean;
    /** The name as it is stored. */
    currentCategory?: string;
    /**
     * Gets the stored name. Choosing does not close the modal from here: the caller has to hide
     * it, as `CategorySelector` does right after passing the name on.
     */
    onCategorySelected: (category: string) => void;
    /**
     * Handed to the modal both for closing and for having been hidden, so it must bear being
     * called twice.
     */
    onClose: () => void;
    /** The title. */
    label: string;
}

/** Chooses one of a workspace's categories beside the page. */
export function CategorySelectorModal({
    policyID,
    isVisible,
    currentCategory,
    onCategorySelected,
    onClose,
    label,
}: CategorySelectorModalProps) {
    return (
        <Modal
            type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
            isVisible={isVisible}
            accessibilityLabel={label}
            enableEdgeToEdgeBottomSafeAreaPadding
            onClose={onClose}
            onModalHide={onClose}
        >
            <ScreenWrapper
                includePaddingTop={false}
                includeSafeAreaPaddingBottom={false}
                enableEdgeToEdgeBottomSafeAreaPadding
                shouldEnableKeyboardAvoidingView={false}
                testID="CategorySelectorModal"
            >
                <HeaderWithBackButton title={label} onBackButtonPress={onClose} />
                <WorkspaceCategoryList
                    policyID={policyID}
                    selectedCategory={currentCategory}
                    addBottomSafeAreaPadding
                    onSubmit={onCategorySelected}
                />
            </ScreenWrapper>
        </Modal>
    );
}

/*
 * Puts a titled question with one or two buttons in a modal whose visibility belongs to the owner.
 * It keeps no open state of its own: a button just calls its handler, and the modal goes when the
 * owner sets `isVisible` to false. The prompt also describes the dialog to screen readers, tied to
 * it by a generated id.
 */
import {useId} from 'react';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Button} from '@src/components/controls/Button';
import {Header} from '@src/components/screen/Header';
import {Modal} from './Modal';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface DecisionModalProps {
    title: string;
    prompt?: string;
    /** Without a text there is no first option. */
    firstOptionText?: string;
    secondOptionText: string;
    /**
     * Its button alone has `pressOnEnter`, so without a `firstOptionText` neither this handler nor
     * that key has a button here.
     */
    onFirstOptionSubmit?: () => void;
    onSecondOptionSubmit: () => void;
    isSmallScreenWidth: boolean;
    /**
     * Goes to the modal, for its own ways of closing; neither button calls it.
     */
    onClose: () => void;
    isVisible: boolean;
}

/** Asks for one of two ways on. */
export function DecisionModal({
    title,
    prompt = '',
    firstOptionText,
    secondOptionText,
    onFirstOptionSubmit,
    onSecondOptionSubmit,
    isSmallScreenWidth,
    onClose,
    isVisible,
}: DecisionModalProps) {
    const styles = useThemeStyles();
    const promptID = useId();
    return (
        <Modal
            isVisible={isVisible}
            onClose={onClose}
            type={isSmallScreenWidth ? CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED : CONST.MODAL.MODAL_TYPE.CONFIRM}
            innerContainerStyle={styles.pv0}
            accessibilityLabel={title}
            aria-describedby={promptID}
        >
            <View style={styles.m6}>
                <View style={[styles.flexRow, styles.mb2]}>
                    <Header title={title} />
                </View>
                <Text nativeID={promptID}>{prompt}</Text>
                {!!firstOptionText && (
                    <Button success large isDecisive pressOnEnter style={styles.mt6} text={firstOptionText} onPress={onFirstOptionSubmit} />
                )}
                <Button
                    large
                    isDecisive
                    style={[firstOptionText ? styles.mt2 : styles.mt6, styles.noSelect]}
                    text={secondOptionText}
                    onPress={onSecondOptionSubmit}
                />
            </View>
        </Modal>
    );
}

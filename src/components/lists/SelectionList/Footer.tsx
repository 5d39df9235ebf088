/*
 * Renders a fixed footer with either the caller's content or a confirm button, and nothing when
 * there is neither. If both are given, the content wins and the button is left out.
 */
import type {ReactNode} from 'react';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import type {ConfirmButtonConfig} from './types';

interface FooterProps {
    footerContent?: ReactNode;
    confirmButtonConfig?: ConfirmButtonConfig;
    addBottomSafeAreaPadding?: boolean;
}

/** What stands below a list: the caller's own content, or the button that confirms the choice. */
export function Footer({footerContent, confirmButtonConfig, addBottomSafeAreaPadding = false}: FooterProps) {
    const styles = useThemeStyles();
    // Without a config, the empty object leaves showButton false. A config that has a text but no
    // showButton gives no button either.
    const {showButton = false, text, onConfirm, isDisabled, isDecisive, style} = confirmButtonConfig ?? {};
    if (!footerContent && !showButton) {
        return null;
    }
    // If footerContent is empty here, showButton must be true, so the button needs no check of its
    // own.
    return (
        <FixedFooter style={[{marginTop: 'auto'}, styles.pt3]} addBottomSafeAreaPadding={addBottomSafeAreaPadding}>
            {footerContent || (
                <Button
                    large
                    success
                    text={text}
                    style={[styles.w100, style]}
                    isDisabled={isDisabled}
                    isDecisive={isDecisive}
                    onPress={onConfirm}
                    pressOnEnter
                    enterKeyEventListenerPriority={1}
                />
            )}
        </FixedFooter>
    );
}

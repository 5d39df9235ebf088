/*
 * Renders a button that names a filter with its value, and the popup that changes it. A press goes
 * through toggle, which measures the button, stores the anchor and only then sets isOpen; the
 * button's look, the popover and its content follow that one flag. The caller's renderPopup gets a
 * function that clears it, so the content can close its own popup. The button's ref serves the
 * focus, the measuring, the hint and the popover alike.
 */
import {useEffect, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {areAllModalsHidden} from '@src/libs/actions/interface/ModalActions';
import {ModalFocusManager} from '@src/libs/focus/ModalFocusManager';
import {calculateAnchorPosition} from '@src/libs/platform/calculateAnchorPosition';
import {Button} from '@src/components/controls/Button';
import {PopoverWithMeasuredContent} from '@src/components/layers/Popover';
import {View} from '@src/components/controls/View';
import {TrainingTooltip} from '@src/components/onboarding/ProductTraining';
import type {TooltipName} from '@src/components/onboarding/ProductTraining';
import {formatLabel} from '@src/libs/formats/Localize';
import {useRule} from '@src/hooks/useRule';

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;
/**
 * The measuring and the popover share this value, so that both mean the same corner of the popup.
 */
const ALIGNMENT = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: ANCHOR_ORIGIN_VERTICAL.TOP};
const GAP = 8;
const MAX_WIDTH = 256;

interface DropdownButtonProps {
    label: string;
    /** What is chosen, or nothing. */
    value?: string | readonly string[] | null;
    /** The inside of the popup. */
    renderPopup: (closeOverlay: () => void) => ReactNode;
    /** The one-time hint that stands below it, in a place of its own. */
    hint?: TooltipName;
    /** Has the focus from the start, as soon as no popup holds it any more. */
    autoFocus?: boolean;
}

/** A filter's name and value. A press opens what changes it. */
export function DropdownButton({label, value, renderPopup, hint, autoFocus = false}: DropdownButtonProps) {
    const theme = useTheme();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const button = useRef<HTMLDivElement>(null);
    const [isOpen, setIsOpen] = useState(false);
    const [anchor, setAnchor] = useState({horizontal: 0, vertical: 0});
    // The hint reports the room it needs through onRoomChange. At 0 the button has no bottom
    // margin; a height of 40 gives 8 + 40 = 48, which keeps what follows clear of the hint.
    const [hintHeight, setHintHeight] = useState(0);
    useEffect(() => {
        // The wait may outlast the button, so the ref is read only when the promise resolves, and
        // nothing happens if it is null by then.
        if (autoFocus) {
            void ModalFocusManager.isReadyToFocus().then(() => button.current?.focus());
        }
    }, [autoFocus]);
    // Null and undefined become an empty list and so an empty text, which leaves the label alone
    // on the button. ['a', 'b'] becomes 'a, b', and a single string stays as it is.
    const text = [value ?? []].flat().join(', ');
    const toggle = async () => {
        // While any modal is up, a press opens nothing. It can only close this popup.
        if (isOpen || !areAllModalsHidden()) {
            setIsOpen(false);
            return;
        }
        // The position is stored before isOpen is set, so the popover doesn't show at the old
        // anchor first. A measured vertical of 100 becomes 108.
        const {horizontal, vertical} = await calculateAnchorPosition(button.current, ALIGNMENT);
        setAnchor({horizontal, vertical: vertical + GAP});
        setIsOpen(true);
    };
    const consult = useRule();
    return (
        <>
            <Button
                ref={button}
                small
                text={text ? consult(() => formatLabel(label, text)) : label}
                isMenuOpen={isOpen}
                shouldShowRightIcon
                iconRight={icons['chevron-down']}
                innerStyles={isOpen && {backgroundColor: theme.buttonHoveredBG}}
                style={{maxWidth: MAX_WIDTH, flexShrink: 0, marginBottom: hintHeight && GAP + hintHeight}}
                onPress={() => void toggle()}
            />
            {!!hint && <TrainingTooltip name={hint} anchorRef={button} shouldForceRenderingBelow onRoomChange={setHintHeight} />}
            <PopoverWithMeasuredContent
                isVisible={isOpen}
                anchorRef={button}
                anchorPosition={anchor}
                anchorAlignment={ALIGNMENT}
                accessibilityLabel={label}
                onClose={() => setIsOpen(false)}
            >
                <View style={{width: isSmallScreenWidth ? '100%' : CONST.POPOVER_DROPDOWN_WIDTH}}>
                    {isOpen && renderPopup(() => setIsOpen(false))}
                </View>
            </PopoverWithMeasuredContent>
        </>
    );
}

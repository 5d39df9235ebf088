/*
 * Opens menus, dialogs, docked panes and tooltips from buttons. Declarative layers are shown by a
 * state value held next to them, whereas the payment question is asked from code: the caller
 * awaits a promise that settles once the dialog has been answered and hidden. A menu is measured
 * against its button before it opens. The hooks for positions and for modals are used under the
 * providers that the section sets up around all of its buttons.
 */
import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {DecisionModal} from '@src/components/layers/DecisionModal';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {Header} from '@src/components/screen/Header';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {MenuItemList} from '@src/components/lists/MenuItemList';
import {Modal, ModalProvider, useModal} from '@src/components/layers/Modal';
import type {ModalCloser} from '@src/components/layers/Modal';
import {PopoverContextProvider, usePopoverPosition} from '@src/components/layers/Popover';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {PopoverAnchorTooltip, TextWithTooltip, Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL, MODAL_TYPE} = CONST.MODAL;
/**
 * Used twice for each menu, once to calculate the position and once to align the menu to it. Both
 * must get the same value, or the menu would be aligned to another point than the one measured.
 */
const BELOW_LEFT = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: ANCHOR_ORIGIN_VERTICAL.TOP};

/**
 * The order matters beyond this menu: the shorter one further down takes the first two entries by
 * position, so moving an entry to the top changes both menus.
 */
const createItems: PopoverMenuItem[] = [
    {text: 'Create expense', icon: icons.receipt},
    {text: 'Track distance', icon: icons.map},
    {text: 'Create report', icon: icons.document},
    {text: 'Start chat', icon: icons['chat-bubble'], subMenuItems: [{text: 'With a colleague'}, {text: 'In a room', isSelected: true}]},
    {text: 'Send invoice', icon: icons.invoice, disabled: true},
];

/**
 * Joins a button to its own menu. The ref sits on the button rather than on the wrapping view, and
 * serves both for measuring and as the anchor that the menu is given.
 */
function MenuButton({text, menuItems, headerText}: {text: string; menuItems: PopoverMenuItem[]; headerText?: string}) {
    const anchor = useRef<HTMLDivElement>(null);
    const {calculatePopoverPosition} = usePopoverPosition();
    // Only a placeholder until the first opening, since the real position is calculated on each
    // press.
    const [position, setPosition] = useState({horizontal: 0, vertical: 0});
    const [isVisible, setIsVisible] = useState(false);
    const open = async () => {
        // Awaited before the menu is made visible. Were the two steps swapped, the menu would
        // first appear at 0, 0 or, from the second opening on, at its previous place. Measuring
        // again each time also covers a button that has moved through scrolling or resizing.
        setPosition(await calculatePopoverPosition(anchor, BELOW_LEFT));
        setIsVisible(true);
    };
    return (
        <>
            <PopoverAnchorTooltip text={`Opens the menu "${text}"`}>
                <View>
                    <Button ref={anchor} text={text} onPress={() => void open()} />
                </View>
            </PopoverAnchorTooltip>
            <PopoverMenu
                isVisible={isVisible}
                onClose={() => setIsVisible(false)}
                anchorRef={anchor}
                anchorPosition={position}
                anchorAlignment={BELOW_LEFT}
                menuItems={menuItems}
                headerText={headerText}
            />
        </>
    );
}

/**
 * Mounted visible, and hides itself in answer to either button. The result is handed over only
 * after hiding, so the dialog is gone from view before the waiting caller goes on.
 */
function AskedModal({closeModal}: ModalCloser) {
    const [isVisible, setIsVisible] = useState(true);
    // A ref rather than state, because the answer is never drawn and must be readable at once when
    // the modal has hidden. Starting from CLOSE means that every way out other than confirming
    // counts as a refusal.
    const answer = useRef<'CONFIRM' | 'CLOSE'>('CLOSE');
    return (
        <ConfirmModal
            isVisible={isVisible}
            title="Pay report"
            prompt="Should the whole report be paid now?"
            confirmText="Pay"
            cancelText="Later"
            onConfirm={() => {
                // Has to be recorded before onModalHide reads it. Cancelling writes nothing, so
                // "Later" ends as CLOSE.
                answer.current = 'CONFIRM';
                setIsVisible(false);
            }}
            onCancel={() => setIsVisible(false)}
            onModalHide={() => closeModal({action: answer.current})}
        />
    );
}

/**
 * Both the button and the menu entry call the same function, so an answer given by way of the menu
 * also changes the label of the button.
 */
function AskButton() {
    const {showModal} = useModal();
    // Empty means not asked yet. Either answer is a non-empty word, so after a refusal the button
    // reads "Answer: CLOSE".
    const [answer, setAnswer] = useState('');
    const ask = async () => {
        // Execution pauses here for as long as the question is open. The component is passed as a
        // type with its props beside it, and closeModal is not among them because it is supplied
        // from outside.
        const {action} = await showModal({component: AskedModal, props: {}, id: 'pay'});
        setAnswer(action);
    };
    return (
        <>
            <Button text={answer ? `Answer: ${answer}` : 'Ask from code'} onPress={() => void ask()} />
            <MenuButton text="More" menuItems={[{text: 'Pay', icon: icons.cash, onSelected: () => void ask()}]} />
        </>
    );
}

function Dialogs() {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // One value for four layers, so at most one of them can be visible and opening another
    // replaces it. Undefined means that none is shown.
    const [shown, setShown] = useState<'confirm' | 'decision' | 'pane' | 'centered'>();
    const hide = () => setShown(undefined);
    // The layers stay in the tree and are switched by isVisible instead of being mounted on
    // demand. Every outcome, whether confirming, cancelling, saving or picking a year, ends in the
    // same hide, so nothing is kept of the choice. The pane and the centred page share their
    // content and differ only in the modal type.
    return (
        <>
            <Button text="Confirm dialog" onPress={() => setShown('confirm')} />
            <Button text="Decision dialog" onPress={() => setShown('decision')} />
            <Button text="Right pane" onPress={() => setShown('pane')} />
            <Button text="Centred page" onPress={() => setShown('centered')} />
            <ConfirmModal
                isVisible={shown === 'confirm'}
                title="Delete report"
                prompt="Are you sure that you want to delete this report?"
                confirmText="Delete"
                cancelText="Cancel"
                danger
                shouldHandleNavigationBack
                onConfirm={hide}
                onCancel={hide}
            />
            <DecisionModal
                isVisible={shown === 'decision'}
                title="Download failed"
                prompt="The file could not be saved. Should it be tried again?"
                firstOptionText="Try again"
                secondOptionText="Not now"
                onFirstOptionSubmit={hide}
                onSecondOptionSubmit={hide}
                onClose={hide}
                isSmallScreenWidth={isSmallScreenWidth}
            />
            {(['pane', 'centered'] as const).map((name) => (
                <Modal
                    key={name}
                    isVisible={shown === name}
                    onClose={hide}
                    type={name === 'pane' ? MODAL_TYPE.RIGHT_DOCKED : MODAL_TYPE.CENTERED}
                    accessibilityLabel="Choose a year"
                >
                    <View style={[styles.p5, styles.flexRow]}>
                        <Header title="Choose a year" />
                    </View>
                    <ScrollView>
                        <MenuItemList menuItems={['2024', '2025', '2026'].map((title) => ({title, onPress: hide}))} />
                    </ScrollView>
                    <FixedFooter>
                        <Button large success text="Save" onPress={hide} />
                    </FixedFooter>
                </Modal>
            ))}
        </>
    );
}

function Layers() {
    const styles = useThemeStyles();
    // The order of nesting has to keep the buttons inside both the popover and the modal provider,
    // because they call the hooks of each. The second menu is cut from the first: slice(0, 2)
    // leaves "Create expense" and "Track distance".
    return (
        <LocaleContextProvider>
            <PopoverContextProvider>
                <ModalProvider>
                    <View style={[styles.flexRow, styles.flexWrap, styles.gap2]}>
                        <Dialogs />
                        <AskButton />
                        <MenuButton text="Create" menuItems={createItems} />
                        <MenuButton text="Again" menuItems={createItems.slice(0, 2)} headerText="Do it again" />
                    </View>
                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4]}>
                        <Tooltip text="Copied to clipboard">
                            <Text>Rest the mouse here</Text>
                        </Tooltip>
                        <View style={{width: 160}}>
                            <TextWithTooltip shouldShowTooltip text="A merchant with a name that is too long" />
                        </View>
                    </View>
                </ModalProvider>
            </PopoverContextProvider>
        </LocaleContextProvider>
    );
}

export const section: GallerySection = {title: 'Layers', place: 60, Content: Layers};

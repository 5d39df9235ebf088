import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {PopoverWithMeasuredContent} from '@src/components/layers/Popover';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useCloseOnLeaving} from '@src/hooks/navigation/useCloseOnLeaving';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';
import {close as closeTopModal} from '@src/libs/actions/interface/ModalActions';
import {countEmojiUse} from '@src/libs/actions/people/countEmojiUse';
import {calculateAnchorPosition} from '@src/libs/platform/calculateAnchorPosition';
import {ComposerFocusManager} from '@src/libs/focus/ComposerFocusManager';
import {endTypingWhileClosing, keepTypingWhileClosing} from '@src/libs/focus/earlyTyping';
import {isField} from '@src/libs/focus/focusedElement';
import {emojiPickerHandle, hideEmojiPicker, noteVisibility} from '@src/libs/text/emojiPickerHandle';
import type {EmojiPickerInstance, ShowEmojiPickerOptions} from '@src/libs/text/emojiPickerHandle';
import type {Emoji} from '@src/libs/text/EmojiUtils';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {EmojiPickerMenu} from './EmojiPickerMenu';

const {RIGHT} = CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL;
const {BOTTOM} = CONST.MODAL.ANCHOR_ORIGIN_VERTICAL;
const DEFAULT_ORIGIN = {horizontal: RIGHT, vertical: BOTTOM} as const;
const SIZE = {width: CONST.EMOJI_PICKER_SIZE.WIDTH, height: CONST.EMOJI_PICKER_SIZE.HEIGHT};

interface Place {
    horizontal: number;
    vertical: number;
    width: number;
    height: number;
}

/** The one emoji picker of the client. It opens beside whatever asks for an emoji, and hands the choice back. */
export function EmojiPicker() {
    const {translate} = useLocalize();
    const window = useWindowDimensions();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [request, setRequest] = useState<ShowEmojiPickerOptions>();
    const [place, setPlace] = useState<Place>({horizontal: 0, vertical: 0, width: 0, height: 0});
    const [isVisible, setIsVisible] = useState(false);
    const [opening, setOpening] = useState(0);
    const anchor = useRef<HTMLElement>(null);
    const focusedBefore = useRef<Element>(null);
    const activeID = useRef<string>(undefined);
    const isNavigatingAway = useRef(false);
    const origin = request?.anchorOrigin ?? DEFAULT_ORIGIN;

    const show = useEffectEvent(async (options: ShowEmojiPickerOptions) => {
        anchor.current = options.emojiPopoverAnchor;
        const measured = await calculateAnchorPosition(anchor.current, options.anchorOrigin ?? DEFAULT_ORIGIN);
        closeTopModal(() => {
            if (request && request.id !== options.id) {
                // It was still leaving, and now never tells its first owner that it has gone
                request.onModalHide?.(true);
            }
            focusedBefore.current = document.activeElement;
            options.onWillShow?.();
            activeID.current = options.id;
            setRequest(options);
            setPlace(measured);
            setOpening((count) => count + 1);
            setIsVisible(true);
        });
    });
    const hide = useEffectEvent((isNavigating: boolean) => {
        isNavigatingAway.current = isNavigating;
        if (isVisible) {
            // Whoever goes on writing at once must not lose the first letters to the picker that leaves
            keepTypingWhileClosing();
        }
        setIsVisible(false);
    });
    useEffect(() => {
        const instance: EmojiPickerInstance = {
            isEmojiPickerVisible: false,
            showEmojiPicker: (options) => void show(options),
            hideEmojiPicker: (isNavigating = false) => hide(isNavigating),
            isActive: (id) => id === activeID.current,
            clearActive: () => {
                activeID.current = undefined;
            },
            resetEmojiPopoverAnchor: () => {
                anchor.current = null;
            },
        };
        emojiPickerHandle.current = instance;
        return () => {
            emojiPickerHandle.current = null;
        };
    }, []);
    useEffect(() => noteVisibility(isVisible), [isVisible]);

    const follow = useEffectEvent(async () => {
        if (isVisible && anchor.current?.isConnected) {
            setPlace(await calculateAnchorPosition(anchor.current, origin));
        } else if (isVisible && !isSmallScreenWidth) {
            hideEmojiPicker();
        }
    });
    useEffect(() => {
        void follow();
    }, [window.width, window.height]);

    useCloseOnLeaving(isVisible, () => hideEmojiPicker(true));

    const finishHiding = () => {
        setRequest(undefined);
        request?.onModalHide?.(isNavigatingAway.current);
        anchor.current = null;
        // A composer takes its emoji in a moment of its own, and what was typed belongs behind that
        queueMicrotask(endTypingWhileClosing);
        if (isField(document.activeElement)) {
            // Whoever has pressed on a field beside the picker types there
            return;
        }
        if (request?.composerToRefocusOnClose) {
            ComposerFocusManager.refocus(request.composerToRefocusOnClose);
        } else if (document.activeElement === document.body && focusedBefore.current instanceof HTMLElement) {
            // Whoever has no mouse goes on from where the picker was opened
            focusedBefore.current.focus({preventScroll: true});
        }
    };
    const select = (code: string, emoji: Emoji) => {
        if (isVisible) {
            hideEmojiPicker();
            countEmojiUse(emoji);
            request?.onEmojiSelected(code, emoji);
        }
    };
    if (!request) {
        return null;
    }
    return (
        <PopoverWithMeasuredContent
            isVisible={isVisible}
            onClose={() => hideEmojiPicker()}
            onModalHide={finishHiding}
            // A second press on its button closes the picker. After a message's menu it stands beside the message, which is none
            anchorRef={request.emojiPopoverAnchor?.matches('[role="button"]') ? anchor : undefined}
            anchorPosition={place}
            anchorDimensions={place}
            anchorAlignment={origin}
            popoverDimensions={SIZE}
            shouldSkipRemeasurement
            shouldSwitchPositionIfOverflow
            shouldSetModalVisibility={false}
            restoreFocusType={CONST.MODAL.RESTORE_FOCUS_TYPE.DELETE}
            withoutOverlay={request.withoutOverlay ?? true}
            innerContainerStyle={{width: isSmallScreenWidth ? '100%' : SIZE.width, maxWidth: '100%', padding: 0}}
            accessibilityLabel={translate('reportActionCompose.emoji')}
        >
            {/* Another button may open it while it leaves: the search begins anew, with the caret */}
            <EmojiPickerMenu key={opening} activeEmoji={request.activeEmoji} onEmojiSelected={select} />
        </PopoverWithMeasuredContent>
    );
}

import {use, useEffect, useEffectEvent} from 'react';
import type {RefObject} from 'react';
import CONST from '@src/constants/CONST';
import {ScreenTitleContext} from '@src/hooks/navigation/ScreenTitleContext';
import {ComposerFocusManager} from '@src/libs/focus/ComposerFocusManager';
import type {FocusPlace} from '@src/libs/focus/FocusPlace';
import {enterScreen, findMenuRow} from './enterScreen';

/** What was pressed by key in a menu, until the page comes that it leads to. */
let pressedRow: EventTarget | null = null;

/** Lets a page take the focus when it comes. It holds nothing, since the menu beside it must be within reach. */
export function usePageArrival(content: RefObject<HTMLElement | null>, lastFocus: RefObject<FocusPlace | null>, isInFront: boolean) {
    const titleID = use(ScreenTitleContext);
    const enterPage = useEffectEvent((chosenRow: Element | null) => enterScreen(content.current, lastFocus.current, titleID, chosenRow));
    useEffect(() => {
        const element = content.current;
        if (!isInFront || !element) {
            return undefined;
        }
        let timer: number;
        const arrive = () => {
            const chosenRow = document.activeElement === pressedRow ? document.activeElement : null;
            pressedRow = null;
            window.clearTimeout(timer);
            timer = window.setTimeout(() => enterPage(chosenRow), CONST.ANIMATED_TRANSITION);
        };
        const area = element.closest<HTMLElement>('[role="main"]');
        const notePress = ({key, target}: KeyboardEvent) => {
            if ((key !== 'Enter' && key !== ' ') || !(target instanceof Element) || element.contains(target)) {
                return;
            }
            pressedRow = target;
            if (target === findMenuRow(element)) {
                // The page is there already
                ComposerFocusManager.focus();
                arrive();
            }
        };
        arrive();
        area?.addEventListener('keydown', notePress);
        return () => {
            window.clearTimeout(timer);
            area?.removeEventListener('keydown', notePress);
        };
    }, [content, isInFront]);
}

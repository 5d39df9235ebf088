import {useEffect, useEffectEvent, useId, useState, useSyncExternalStore} from 'react';
import type {KeyboardEvent, RefObject} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {findEmojiByCode, loadEmojis} from '@src/libs/text/EmojiUtils';
import {replaceText} from '@src/libs/text/pasteText';
import {countEmojiUse} from '@src/libs/actions/people/countEmojiUse';
import {searchInServer} from '@src/libs/actions/reports/ReportChatActions/searchInServer';
import {AutoCompleteSuggestions} from './AutoCompleteSuggestions';
import {findEmojis} from './findEmojis';
import {findMentions, getTypedRoom} from './findMentions';
import type {Suggestion} from './types';

interface SuggestionOptions {
    field: RefObject<TextInputElement | null>;
    /** Whatever the list stands over; the field itself if not given. */
    composer?: RefObject<HTMLElement | null>;
    value: string;
    /** The chat that is written in: its people come first. */
    reportID?: string;
    /** Its workspace, whose rooms can be mentioned. */
    policyID?: string;
}

function subscribe(onChange: () => void) {
    document.addEventListener('selectionchange', onChange);
    document.addEventListener('focusout', onChange);
    return () => {
        document.removeEventListener('selectionchange', onChange);
        document.removeEventListener('focusout', onChange);
    };
}

/** Where the caret stands in a field; nothing while something is selected, or while the field lacks the focus. */
function readCaret(element: TextInputElement | null): number | undefined {
    const isCaret = !!element && document.activeElement === element && element.selectionStart === element.selectionEnd;
    return isCaret ? (element.selectionStart ?? undefined) : undefined;
}

/** Whether a field has been typed in since it got the focus. What was left there before asks for nothing. */
function useIsTyping(field: SuggestionOptions['field']): boolean {
    const [isTyping, setIsTyping] = useState(false);
    const follow = useEffectEvent(({target, type}: Event) => {
        // To be told the same again, React would draw the whole composer a second time for each key
        if (target === field.current && isTyping !== (type === 'input')) {
            setIsTyping(!isTyping);
        }
    });
    useEffect(() => {
        const listener = (event: Event) => follow(event);
        document.addEventListener('input', listener);
        document.addEventListener('focusout', listener);
        return () => {
            document.removeEventListener('input', listener);
            document.removeEventListener('focusout', listener);
        };
    }, []);
    return isTyping;
}

/** A workspace's chats while the name of a room is typed. The service is asked for those that the store lacks. */
function useReportsToMention(typedRoom: string | undefined, policyID: string | undefined) {
    const [reports] = useLodex(typedRoom && policyID ? LODEXKEYS.DARUZUZION.REPORT : undefined);
    useEffect(() => {
        if (!typedRoom || !policyID) {
            return undefined;
        }
        const timer = setTimeout(() => searchInServer(typedRoom, policyID), CONST.TIMING.SEARCH_OPTION_LIST_DEBOUNCE_TIME);
        return () => clearTimeout(timer);
    }, [typedRoom, policyID]);
    return reports && Object.values(reports).flatMap((report) => (report && report.policyID === policyID ? [report] : []));
}

/** Offers emoji after a ":", people after an "@" and rooms after a "#" while somebody writes. */
export function useSuggestions({field, composer, value, reportID, policyID}: SuggestionOptions) {
    const listID = useId();
    const {preferredLocale} = useLocalize();
    const consult = useRule();
    const [skinTone = CONST.EMOJI_DEFAULT_SKIN_TONE] = useLodex(LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE);
    const caret = useSyncExternalStore(subscribe, () => readCaret(field.current));
    const isTyping = useIsTyping(field);
    const textBeforeCaret = value.slice(0, caret ?? 0);
    const [closedAt, setClosedAt] = useState<string>();
    const [highlight, setHighlight] = useState({text: '', key: ''});
    if (closedAt !== undefined && closedAt !== textBeforeCaret) {
        setClosedAt(undefined);
    }

    // Emoji are fetched in an idle moment, which a busy machine may not have had yet
    const [emojiLocale, setEmojiLocale] = useState<typeof preferredLocale>();
    const mayNameEmoji = value.includes(':');
    useEffect(() => {
        if (mayNameEmoji) {
            void loadEmojis(preferredLocale).then(() => setEmojiLocale(preferredLocale));
        }
    }, [mayNameEmoji, preferredLocale]);

    const reports = useReportsToMention(getTypedRoom(textBeforeCaret), policyID);
    const found =
        isTyping && textBeforeCaret && textBeforeCaret !== closedAt
            ? ((emojiLocale && findEmojis(textBeforeCaret, emojiLocale, skinTone)) ??
              consult(() => findMentions(textBeforeCaret, reportID, policyID, reports)))
            : undefined;
    const suggestions = found && found.items.length > 0 ? found : undefined;
    // Rooms that the service knows may come in while the arrow keys walk through the others
    const isHighlighted = ({key}: Suggestion) => highlight.text === textBeforeCaret && key === highlight.key;
    const index = Math.max(0, suggestions?.items.findIndex(isHighlighted) ?? 0);

    const close = () => setClosedAt(textBeforeCaret);
    const select = (selected: number) => {
        const insertion = suggestions?.items[selected]?.insertion;
        if (!suggestions || !field.current || insertion === undefined) {
            return;
        }
        const emoji = findEmojiByCode(insertion);
        if (emoji) {
            countEmojiUse(emoji);
        }
        const [spaces = ''] = /^ */.exec(value.slice(textBeforeCaret.length)) ?? [];
        replaceText(field.current, suggestions.start, textBeforeCaret.length + spaces.length, `${insertion} `);
    };
    /** Tells whether the key was for the list. */
    const handleKey = (event: KeyboardEvent<HTMLElement>): boolean => {
        // Just after a choice the list still stands for the old place of the caret
        if (!suggestions || event.nativeEvent.isComposing || readCaret(field.current) !== caret) {
            return false;
        }
        const moveTo = (next: number) => {
            const {key = ''} = suggestions.items.at(next % suggestions.items.length) ?? {};
            setHighlight({text: textBeforeCaret, key});
        };
        const actions: Partial<Record<string, () => void>> = {
            ArrowDown: () => moveTo(index + 1),
            ArrowUp: () => moveTo(index - 1),
            Enter: event.shiftKey ? undefined : () => select(index),
            Tab: event.shiftKey ? undefined : () => select(index),
            Escape: close,
        };
        const act = actions[event.key];
        if (!act) {
            return false;
        }
        event.preventDefault();
        event.stopPropagation();
        act();
        return true;
    };
    const getOptionID = (option: number) => `${listID}-${option}`;
    return {
        handleKey,
        /** Tells screen readers of the list; for the text field. */
        fieldProps: {
            'aria-autocomplete': 'list',
            'aria-controls': suggestions && listID,
            'aria-activedescendant': suggestions && getOptionID(index),
        } as const,
        list: suggestions && (
            <AutoCompleteSuggestions
                {...{listID, getOptionID, suggestions, field, composer}}
                highlightedIndex={index}
                onSelect={select}
                onClose={close}
            />
        ),
    };
}

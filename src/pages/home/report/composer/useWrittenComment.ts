import {throttle} from 'es-toolkit';
import {useEffect, useRef, useState} from 'react';
import {useNavigation} from '@react-navigation/core';
import Lodex from '@lodex';
import type {TextSelection} from '@src/components/controls/TextInput/types';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useRule} from '@src/hooks/useRule';
import {broadcastUserIsTyping, keepTypedComment} from '@src/libs/actions/reports/ReportChatActions';
import {isCommentTooLong} from './useCommentLength';
import {useDraft} from './useDraft';

const TYPING_INTERVAL = 1000;

/** The text in the composer of a chat. It is kept as the chat's draft, and the others hear that somebody is typing. */
export function useWrittenComment(reportID: string) {
    const consult = useRule();
    const navigation = useNavigation();
    const keeper = useDraft(reportID, (text, onSaved) => keepTypedComment(reportID, text, onSaved));
    const [value, setValue] = useState(
        () => keeper.rescuedText ?? consult(() => Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${reportID}`)) ?? '',
    );
    const [selection, setSelection] = useState<TextSelection>();
    const valueRef = useRef(value);
    const [announceTyping] = useState(() => throttle(() => broadcastUserIsTyping(reportID), TYPING_INTERVAL, {edges: ['leading']}));

    // The report behind may take the draft over
    useEffect(() => navigation.addListener('blur', () => keeper.flush()), [navigation, keeper]);

    const show = (text: string) => {
        valueRef.current = text;
        setValue(text);
    };
    return {
        value,
        /** The same for handlers, which may run before the text is drawn. */
        valueRef,
        selection,
        isCommentPendingSaved: keeper.isCommentPendingSaved,
        /** Takes a draft of the store, unless something newer is being typed. */
        follow: (draft: string) => keeper.follow(draft, show),
        /** Forgets what is not stored yet, since it goes on elsewhere. */
        drop: () => keeper.drop(),
        /** Takes what somebody typed, and where the caret has to go if not where it is. */
        type: (text: string, newSelection?: TextSelection) => {
            show(text);
            if (newSelection) {
                setSelection(newSelection);
            }
            keeper.keep(text);
            if (text) {
                announceTyping();
            }
        },
        /** The text to send, if it may go. The composer is empty afterwards. */
        take: () => {
            const text = valueRef.current.trim();
            if (isCommentTooLong(text, reportID)) {
                return undefined;
            }
            show('');
            keeper.keep('');
            keeper.flush();
            return text;
        },
    };
}

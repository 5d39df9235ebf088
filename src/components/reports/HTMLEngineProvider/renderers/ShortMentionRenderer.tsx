/*
 * Turns a short mention into the highlight for the user's own name, a user mention for a known
 * login, or else the plain contents.
 */
import {useShortMentionsList} from '@src/hooks/people/useShortMentionsList';
import CONST from '@src/constants/CONST';
import {getNodeText} from '../parse';
import type {TagProps} from '../types';
import {MentionHereRenderer} from './MentionHereRenderer';
import {MentionUserRenderer} from './MentionUserRenderer';

/** "@name", which may be a colleague or nobody. */
export function ShortMentionRenderer({node, children}: TagProps) {
    const {availableLoginsList, currentUserMentions} = useShortMentionsList();
    const name = getNodeText(node).replace(CONST.UNICODE.LTR, '').slice(1);
    // Checked first, so a name that is in both lists counts as the user's own.
    if (currentUserMentions.includes(name)) {
        return <MentionHereRenderer>{children}</MentionHereRenderer>;
    }
    return availableLoginsList.includes(name) ? <MentionUserRenderer node={node}>{children}</MentionUserRenderer> : children;
}

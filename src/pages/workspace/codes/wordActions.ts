/*
 * Turns pairs of translation keys, one for a single entry and one for several, into the labels,
 * prompts and refusals of list actions.
 */
import type {translateLocal} from '@src/libs/formats/Localize';
import type {EntryActions} from '../entries/EntryActions';
import type {CodeTexts} from './texts';

/** What is said when categories or tags are deleted, disabled or enabled. */
export function wordActions(translate: typeof translateLocal, texts: CodeTexts, mustStay: (names: string[]) => boolean): EntryActions {
    // Only a count of exactly 1 takes the first key; 0 and 2 both take the second.
    const say = ([one, several]: CodeTexts['delete'], count: number) => translate(count === 1 ? one : several);
    return {
        getLabel: (action, count) => say(texts[action], count),
        getDeletePrompt: (count) => say(texts.deletePrompt, count),
        getRefusal: (names) =>
            mustStay(names) ? {title: translate(texts.keepOneTitle), prompt: translate(texts.keepOnePrompt)} : undefined,
    };
}

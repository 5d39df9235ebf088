import {useState} from 'react';
import {
    buildSearchQueryJSON,
    buildSubstitutionsMap,
    buildTypedQuery,
    buildUserReadableQueryString,
    getUpdatedSubstitutionsMap,
} from '@src/libs/search/SearchQueryUtils';
import type {QueryNames, SubstitutionMap} from '@src/libs/search/SearchQueryUtils';
import {useRule} from '@src/hooks/useRule';

/** The text of the search field: the shown search in words, until somebody types. */
export function useSearchText(query: string, names: QueryNames) {
    const [hasError, setHasError] = useState(false);
    /** What was typed since the shown search; nothing while the field still says what is shown. */
    const [draft, setDraft] = useState<{text: string; substitutions: SubstitutionMap}>();
    const [shownQuery, setShownQuery] = useState(query);
    if (shownQuery !== query) {
        setShownQuery(query);
        setDraft(undefined);
        setHasError(false);
    }
    const parsed = query ? buildSearchQueryJSON(query) : undefined;
    const consult = useRule();
    const shownText = parsed ? consult(() => buildUserReadableQueryString(parsed, names)) : query;
    const text = draft?.text ?? shownText;
    const substitutions = draft?.substitutions ?? (parsed ? consult(() => buildSubstitutionsMap(parsed, names)) : {});

    return {
        text,
        isTyped: !!draft,
        /** Whether a text was to be searched for that is no search. */
        hasError,
        /** Takes a new text, with the IDs behind names that were not typed but chosen. */
        changeText: (newText: string, added: SubstitutionMap = {}) => {
            setDraft({text: newText, substitutions: getUpdatedSubstitutionsMap(newText, {...substitutions, ...added})});
            setHasError(false);
        },
        forgetTyped: () => {
            setDraft(undefined);
            setHasError(false);
        },
        /** The search that a text stands for, if it is one. */
        readQuery: (typed: string) => {
            const newQuery = buildTypedQuery(typed, substitutions, names, parsed);
            if (!newQuery) {
                setHasError(true);
            }
            return newQuery;
        },
    };
}

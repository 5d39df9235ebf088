import {useDeferredValue} from 'react';
import {createOptionList} from '@src/libs/reports/OptionListUtils';
import type {OptionList} from '@src/libs/reports/OptionListUtils';
import type {Reports} from '@src/libs/reports/ReportUtils';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import {useRule} from '@src/hooks/useRule';

/**
 * The rows of people and chats for a list in which somebody searches. The compiler keeps them from one typed letter to the next, which it
 * can't where they are made in one expression with a hook, or with what depends on the text.
 */
export function useOptionList(personalDetails: PersonalDetailsList | undefined, reports?: Reports): OptionList {
    // Messages that arrive meanwhile must not hold up what is typed
    const people = useDeferredValue(personalDetails);
    const chats = useDeferredValue(reports);
    const consult = useRule();
    return consult(() => createOptionList(people, chats));
}

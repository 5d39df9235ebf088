import {useState} from 'react';

/** Whether a section that folds is open, and whether its change is to be seen: the first drawing never moves. */
export function useAccordionAnimation(isExpanded: boolean) {
    const [initiallyExpanded] = useState(isExpanded);
    const [hasChanged, setHasChanged] = useState(false);
    const shouldAnimateAccordionSection = hasChanged || isExpanded !== initiallyExpanded;
    if (shouldAnimateAccordionSection && !hasChanged) {
        setHasChanged(true);
    }
    return {isAccordionExpanded: isExpanded, shouldAnimateAccordionSection};
}

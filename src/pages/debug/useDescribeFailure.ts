import {useLocalize} from '@src/hooks/useLocalize';
import {getFinding} from '@src/libs/debug';

/** Gives the function that runs a check and says in words what failed; it gives an empty text for a check that passes. */
export function useDescribeFailure() {
    const {translate} = useLocalize();
    return (check: () => void) => {
        const [key, ...parameters] = getFinding(check) ?? [];
        return key ? translate(key, ...parameters) : '';
    };
}

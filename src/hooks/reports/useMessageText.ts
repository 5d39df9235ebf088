import {useLocalize} from '@src/hooks/useLocalize';
import {translateIfKey} from '@src/libs/formats/Localize';

/** Errors and notices are kept either as a text or as the key of one; this gives the text of both. */
export function useMessageText() {
    const {preferredLocale} = useLocalize();
    return (message: string): string => translateIfKey(message, preferredLocale);
}

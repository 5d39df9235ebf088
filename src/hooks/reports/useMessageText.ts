import {IntlStore} from '@src/languages/IntlStore';
import {useLocalize} from '@src/hooks/useLocalize';

/** Errors and notices are kept either as a text or as the key of one; this gives the text of both. */
export function useMessageText() {
    const {preferredLocale} = useLocalize();
    return (message: string): string => {
        const entry = IntlStore.get(message, preferredLocale);
        return typeof entry === 'string' ? entry : message;
    };
}

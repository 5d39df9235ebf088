import {NavigationContext} from '@react-navigation/core';
import {use, useEffect, useState} from 'react';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';

/**
 * The entry of a map whose key a parameter of the address names. The address follows the entry when it gets another key, and when a
 * refusal gives it the old one back. A pane that is closing keeps what it showed.
 */
export function useAddressedEntry<Entry>(
    entries: Readonly<Record<string, Entry>> | undefined,
    parameter: string,
    previousKey?: keyof Entry,
) {
    const navigation = use(NavigationContext);
    const named = useWorkspace().params[parameter] ?? '';
    const isFocused = useIsScreenFocused();
    const [seen, setSeen] = useState<{key: string; entry: Entry}>();

    const keyBefore = (entry: Entry | undefined) => (previousKey ? entry?.[previousKey] : undefined);
    const isKey = (key: unknown): key is string => typeof key === 'string' && Object.hasOwn(entries ?? {}, key);
    const findMoved = () =>
        Object.keys(entries ?? {}).find((key) => keyBefore(entries?.[key]) === named) ?? [seen?.key, keyBefore(seen?.entry)].find(isKey);
    const key = (named && previousKey && !isKey(named) && findMoved()) || named;
    const entry = isKey(key) ? entries?.[key] : undefined;
    if (isFocused && entry !== undefined && entry !== seen?.entry) {
        setSeen({key, entry});
    }
    useEffect(() => {
        if (isFocused && key !== named) {
            navigation?.setParams({[parameter]: key});
        }
    }, [isFocused, key, named, navigation, parameter]);
    return !isFocused && seen ? seen : {key, entry};
}

import type {AddressComponent} from './types';

/** The wanted parts of an address, each in its long or short form; empty where the address has no such part. */
export function getAddressComponents<Type extends string>(
    components: readonly AddressComponent[],
    wantedTypes: Record<Type, 'long_name' | 'short_name'>,
): Record<Type, string> {
    const found = new Map<string, string>();
    for (const component of components) {
        for (const type of component.types) {
            if (Object.hasOwn(wantedTypes, type) && !found.get(type)) {
                found.set(type, component[wantedTypes[type as Type]] ?? '');
            }
        }
    }
    return Object.fromEntries(Object.keys(wantedTypes).map((type) => [type, found.get(type) ?? ''])) as Record<Type, string>;
}

import {useInsertionEffect, useState} from 'react';
import type {ComponentType} from 'react';

/**
 * A component whose code is fetched when it is first drawn; until then `Waiting` stands in for it. React's own `lazy` would take longer:
 * what comes after the fallback of a `Suspense` is held back until that has been in sight for 300 ms.
 */
export function onDemand<Props extends object>(load: () => Promise<{default: ComponentType<Props>}>, Waiting?: ComponentType<Props>) {
    let code: ComponentType<Props> | undefined;
    let fetching: Promise<void> | undefined;

    async function fetch() {
        code = (await load()).default;
    }

    /** Afterwards it is drawn at once. */
    const preload = () => (fetching ??= fetch());

    function OnDemand(props: Props) {
        const [Component, setComponent] = useState(() => code);
        // The only effect that runs out of sight too, where pages are made ahead.
        useInsertionEffect(() => {
            if (!Component) {
                preload().then(
                    () => setComponent(() => code),
                    (error: unknown) =>
                        setComponent(() => {
                            throw error;
                        }),
                );
            }
        }, []);
        return Component ? <Component {...props} /> : Waiting && <Waiting {...props} />;
    }
    return Object.assign(OnDemand, {preload});
}

import * as React from 'react';
import {watchUnnotedReads} from '@commonkit/Sources';

type Hooks = Record<'useState' | 'useEffect', unknown>;

/** React has no way to ask whether it draws. While it does, and only then, its hooks are there, and each is another function. */
const internals = (React as unknown as Record<string, {H?: Hooks | null} | undefined>)[
    '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE'
];
const isDrawing = () => !!internals?.H && internals.H.useState !== internals.H.useEffect;

/** Reports each place where a screen calls a rule by itself: it would go on showing the old answer. */
export function watchRules(report: (error: Error) => void) {
    const reported = new Set<string>();
    watchUnnotedReads((name) => {
        if (!isDrawing()) {
            return;
        }
        const error = new Error(
            `"${name}" is looked up while React draws. Call the rule through useRule, so that the screen hears of changes.`,
        );
        const place = error.stack?.split('\n').slice(1).join() ?? name;
        if (!reported.has(place)) {
            reported.add(place);
            report(error);
        }
    });
}

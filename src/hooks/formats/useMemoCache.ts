import {use} from 'react';
import * as compilerRuntime from 'react/compiler-runtime';
import {LocaleContext} from './LocaleContext';

/** React publishes no types for what only compiled code calls. */
const {c: useReactMemoCache} = compilerRuntime as unknown as {c: (size: number) => unknown[]};

const EMPTY_SLOT = Symbol.for('react.memo_cache_sentinel');

/**
 * Where compiled components and hooks remember their results; `vite.config.ts` hands it to them in place of React's own.
 * Rules write names, amounts and dates in the language in use without being told it, so the compiler can't see that their
 * results depend on it. A change of language therefore empties what was remembered, and leaves all state as it is.
 */
function useMemoCache(size: number): unknown[] {
    'use no memo';
    const locale = use(LocaleContext)?.preferredLocale;
    const slots = useReactMemoCache(size + 1);
    if (slots[size] !== locale) {
        slots.fill(EMPTY_SLOT).fill(locale, size);
    }
    return slots;
}

export {useMemoCache as c};

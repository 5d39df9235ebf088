/*
 * Shows a spinner and starts a timer alongside it. If the spinner is still mounted when the
 * timeout runs out, the wait is reported once with its context; unmounting earlier cancels the
 * report.
 */
import {useEffect} from 'react';
import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {variables} from '@src/styles';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {Spinner} from './Spinner';
import type {SpinnerProps} from './Spinner';

export interface ActivityIndicatorProps extends Omit<SpinnerProps, 'size'> {
    size?: ValueOf<typeof CONST.ACTIVITY_INDICATOR_SIZE> | number;
    /** Milliseconds after which the wait counts as too long. */
    timeout?: number;
    /** What is being loaded, for the log. */
    extraLoadingContext?: Record<string, unknown>;
}

const SIZES = {small: variables.iconSizeNormal, large: variables.iconSizeExtraLarge};

/**
 * The reporting module is loaded only when a wait has run long. Should the import or the report
 * fail, the catch logs a warning instead, so the caller can drop the promise with void.
 */
async function report(timeout: number, context?: Record<string, unknown>) {
    try {
        const {reportLongWait} = await import('@src/libs/diagnostics/reportLongWait');
        reportLongWait(timeout, context);
    } catch (error) {
        Log.warn('ActivityIndicator has been shown for longer than expected', {timeoutMs: timeout, error});
    }
}

/** A spinner that tells the log when it has turned for too long. */
export function ActivityIndicator({
    size = 'small',
    timeout = CONST.TIMING.ACTIVITY_INDICATOR_TIMEOUT,
    extraLoadingContext,
    ...props
}: ActivityIndicatorProps) {
    // The context is compared by identity, so a new object on each render would restart the timer
    // each time. Callers should pass a stable one.
    useEffect(() => {
        const timer = window.setTimeout(() => void report(timeout, extraLoadingContext), timeout);
        return () => window.clearTimeout(timer);
    }, [extraLoadingContext, timeout]);

    // A number is used as it is, while small and large are looked up in SIZES.
    return <Spinner {...props} size={typeof size === 'number' ? size : SIZES[size]} />;
}

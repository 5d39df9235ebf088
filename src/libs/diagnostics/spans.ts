interface SpanOptions {
    name: string;
    op?: string;
    attributes?: Record<string, string | number | boolean>;
}

const running = new Map<string, {start: number; options: SpanOptions}>();

/** Ends a running measurement; it then stands in the page's performance timeline. */
export function endSpan(spanName: string) {
    const span = running.get(spanName);
    if (!span) {
        return;
    }
    running.delete(spanName);
    performance.measure(spanName, {start: span.start, end: performance.now(), detail: span.options});
}

/** Begins to measure something. A running measurement of the same name ends. */
export function startSpan(spanName: string, options: SpanOptions) {
    endSpan(spanName);
    running.set(spanName, {start: performance.now(), options});
}

interface TimeData {
    days?: number;
    hours?: number;
    minutes?: number;
}

/** How long somebody has to wait before a number can be tried again, from the service's JSON text; nothing when that does not say. */
export function readTimeData(message: string | undefined): TimeData | undefined {
    let data: unknown;
    try {
        data = JSON.parse(message || 'null');
    } catch {
        return undefined;
    }
    if (typeof data !== 'object' || !data || Array.isArray(data)) {
        return undefined;
    }
    const read = (name: string) => {
        const value: unknown = Reflect.get(data, name);
        return typeof value === 'number' ? value : undefined;
    };
    return {days: read('days'), hours: read('hours'), minutes: read('minutes')};
}

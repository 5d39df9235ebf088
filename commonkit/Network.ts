export type Parameters = {command?: string; [name: string]: unknown};

/** What the service answers; 200 is a success, any other code an error. */
export type Reply = {jsonCode?: number; [member: string]: unknown};

type FailureHandler = (jsonCode: number | null, reply: Reply | null) => void;

export type Network = ReturnType<typeof createNetwork>;

const failureHandlers: FailureHandler[] = [];
let isUnloading = false;

if (typeof window !== 'undefined') {
    // "beforeunload" comes too early: the user may still call the leaving off, and the page goes on.
    window.addEventListener('pagehide', () => {
        isUnloading = true;
    });
    window.addEventListener('pageshow', () => {
        isUnloading = false;
    });
}

function isReply(value: unknown): value is Reply {
    return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function parseReply(text: string): Reply | null {
    try {
        const value: unknown = JSON.parse(text);
        return isReply(value) ? value : null;
    } catch {
        return null;
    }
}

function reportFailure(reply: Reply | null) {
    if (isUnloading) {
        return;
    }
    const code = Number.parseInt(String(reply?.jsonCode), 10);
    failureHandlers.forEach((handler) => handler(Number.isNaN(code) ? null : code, reply));
}

async function request(url: string, options?: RequestInit): Promise<string> {
    let text = '';
    try {
        const response = await fetch(url, options);
        text = await response.text();
        if (!response.ok) {
            throw new Error(`${response.status} ${response.statusText}`);
        }
        return text;
    } catch (error) {
        reportFailure(parseReply(text));
        throw error;
    }
}

function toField(value: unknown): string | Blob {
    return value instanceof Blob ? value : String(value);
}

function appendCommand(url: string, command: string | undefined): string {
    return command ? `${url}${url.includes('?') ? '' : '?'}&command=${encodeURIComponent(command)}` : url;
}

/** A list becomes one field for each element, or for each member of an element. */
function fieldsOf(name: string, value: unknown): Array<[string, unknown]> {
    if (!Array.isArray(value)) {
        return [[name, value]];
    }
    return value.flatMap((item: unknown, index): Array<[string, unknown]> =>
        isReply(item) && !(item instanceof Blob)
            ? Object.entries(item).map(([member, field]) => [`${name}[${index}][${member}]`, field])
            : [[`${name}[${index}]`, item]],
    );
}

/** Posts commands as forms to one endpoint. An endpoint that ends with "/" gets the command as part of its path. */
export function createNetwork(endpoint: string) {
    if (!endpoint) {
        throw new Error('Cannot instantiate Network without an url endpoint');
    }
    return {
        get: (url: string) => request(url),

        async post({command, ...rest}: Parameters): Promise<Reply | null> {
            const isInPath = endpoint.endsWith('/');
            const url = isInPath ? endpoint + (command ?? '') : appendCommand(endpoint, command);
            const fields = Object.entries(isInPath || command === undefined ? rest : {command, ...rest}).filter(
                ([, value]) => value !== undefined,
            );
            if (!fields.some(([, value]) => value instanceof Blob)) {
                return parseReply(
                    await request(url, {method: 'POST', body: new URLSearchParams(fields.map(([name, value]) => [name, String(value)]))}),
                );
            }
            const form = new FormData();
            fields.filter(([, value]) => !!value).forEach(([name, value]) => form.append(name, toField(value)));
            return parseReply(await request(url, {method: 'POST', body: form}));
        },

        /** A post that goes on after the page has closed; nobody reads its reply. */
        async keepalive(parameters: Parameters): Promise<null> {
            const form = new FormData();
            Object.entries(parameters)
                .filter(([, value]) => value !== undefined && value !== null)
                .flatMap(([name, value]) => fieldsOf(name, value))
                .forEach(([name, value]) => form.append(name, toField(value)));
            await fetch(appendCommand(endpoint, parameters.command), {
                method: 'POST',
                body: form,
                keepalive: true,
                credentials: 'same-origin',
            });
            return null;
        },

        /** Called for every failed request of the page from now on, except while it is being left. */
        registerNetworkFailureHandler(handler: FailureHandler): void {
            failureHandlers.push(handler);
        },
    };
}

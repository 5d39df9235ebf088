/*
 * Keeps text templates in a tree of nested maps and renders them by path. Templates are added by
 * register and init; get looks one up and fills it with data, and insert, prepend and append write
 * the outcome into an element as HTML. All of them share one root, so a template must be
 * registered before it is rendered, or get throws.
 */
import {template} from 'es-toolkit/compat';

type Data = Record<string, unknown>;
type Node = Map<string, Node | Template>;

/** A text with embedded expressions, compiled at its first use. */
class Template {
    private compiled: ((data?: object) => string) | undefined;

    constructor(
        private source: (() => string) | undefined,
        private readonly extraData: Data = {},
    ) {}

    render(data: Data): string {
        if (!this.compiled) {
            // The source is read once, at the first render; later changes to a page element's
            // content no longer reach its template.
            this.compiled = template(this.source?.() ?? '');
            this.source = undefined;
        }
        // Extra data is spread last, so it wins over a caller's member of the same name.
        return this.compiled({...data, ...this.extraData});
    }
}

const root: Node = new Map();

function find(path: readonly string[]): Node | Template | undefined {
    // Going on past a template or a missing name gives undefined, while an empty path gives the
    // root itself.
    return path.reduce<Node | Template | undefined>((node, name) => (node instanceof Map ? node.get(name) : undefined), root);
}

function findOrCreate(path: readonly string[]): Node {
    return path.reduce((node, name) => {
        const found = node.get(name);
        if (found instanceof Map) {
            return found;
        }
        // A template that stands where a group is needed is replaced by the new group.
        const created: Node = new Map();
        node.set(name, created);
        return created;
    }, root);
}

function get(path: readonly string[], data: Data = {}): string {
    const found = find(path);
    if (!found) {
        throw new Error(`Template '${path.join()}' is not defined`);
    }
    if (!(found instanceof Template)) {
        throw new Error(`'${path.join()}' is not a valid template path`);
    }
    return found.render(data);
}

/** A tree of named text templates. Their texts come from code or from the page, never from users: an expression in them runs. */
export const Templates = {
    get,

    // True for groups as well, although get throws for them.
    has: (path: readonly string[]) => find(path) !== undefined,

    register(path: readonly string[], templates: Record<string, string | Record<string, string>>): void {
        for (const [name, value] of Object.entries(templates)) {
            if (typeof value === 'string') {
                findOrCreate(path).set(name, new Template(() => value));
            } else {
                Templates.register([...path, name], value);
            }
        }
    },

    unregister(name: string): void {
        // Takes a top-level name only, and everything below it goes too.
        root.delete(name);
    },

    /** Registers the page's own template elements: "js_reports_row" becomes the template "row" under "reports". */
    init(): void {
        for (const element of document.querySelectorAll('.js_template')) {
            const names = element.id.split('_').slice(1);
            const name = names.pop();
            // An id without an underscore leaves no name and is skipped.
            if (name) {
                // Expressions in page templates can call nestedTemplate with a path and data to
                // render another template.
                findOrCreate(names).set(name, new Template(() => element.innerHTML, {nestedTemplate: get}));
            }
        }
    },

    insert(element: Element, path: readonly string[], data?: Data): void {
        element.innerHTML = get(path, data);
    },

    prepend(element: Element, path: readonly string[], data?: Data): void {
        element.insertAdjacentHTML('afterbegin', get(path, data));
    },

    append(element: Element, path: readonly string[], data?: Data): void {
        element.insertAdjacentHTML('beforeend', get(path, data));
    },
};

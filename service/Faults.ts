/** What goes wrong with a command: an HTTP status, no answer at all, or a JSON code in an otherwise good reply. */
export type Fault = {status: number} | {silence: true} | {jsonCode: number; message?: string};

interface Rule {
    fault: Fault;
    /** Absent for every command. */
    command?: string;
    /** How many still pass before the trouble begins. */
    passing: number;
    remaining: number;
}

/** Trouble that a test asks for. */
export class Faults {
    private rules: Rule[] = [];
    private readonly held = new Map<string, {opened: Promise<void>; open: () => void}>();

    /** Makes `times` commands fail once `after` have passed; without a command any of them. Gives a function that ends the trouble. */
    fail(fault: Fault, {command, times = Infinity, after = 0}: {command?: string; times?: number; after?: number} = {}): () => void {
        const rule: Rule = {fault, command, passing: after, remaining: times};
        this.rules.push(rule);
        return () => {
            this.rules = this.rules.filter((other) => other !== rule);
        };
    }

    /** Keeps the replies of a command back, after it has taken effect, until the function that this gives is called. */
    hold(command: string): () => void {
        let open = () => {};
        const opened = new Promise<void>((resolve) => {
            open = resolve;
        });
        this.held.set(command, {opened, open});
        return () => {
            this.held.delete(command);
            open();
        };
    }

    next(command: string): Fault | undefined {
        const rule = this.rules.find((candidate) => candidate.remaining > 0 && (!candidate.command || candidate.command === command));
        if (rule && rule.passing > 0) {
            rule.passing -= 1;
            return undefined;
        }
        if (rule) {
            rule.remaining -= 1;
        }
        return rule?.fault;
    }

    async waitFor(command: string) {
        await this.held.get(command)?.opened;
    }

    clear() {
        this.rules = [];
        for (const {open} of this.held.values()) {
            open();
        }
        this.held.clear();
    }
}

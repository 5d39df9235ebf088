/** What is on its way to the disk. */
const unstored = new Set<Promise<unknown>>();

const askBeforeClosing = (event: Event) => event.preventDefault();

/** A window that closes takes along what is not on disk yet, which may be long in coming on a busy machine. Until then the browser asks first. */
export async function holdWindowOpen(stored: Promise<unknown>) {
    unstored.add(stored);
    window.addEventListener('beforeunload', askBeforeClosing);
    try {
        await stored;
    } finally {
        unstored.delete(stored);
        if (unstored.size === 0) {
            window.removeEventListener('beforeunload', askBeforeClosing);
        }
    }
}

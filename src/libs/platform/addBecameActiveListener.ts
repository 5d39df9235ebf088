/** Calls back each time the client comes back into sight. Gives the function that ends this. */
export function addBecameActiveListener(callback: () => void): () => void {
    const handleChange = () => {
        if (document.visibilityState === 'visible') {
            callback();
        }
    };
    document.addEventListener('visibilitychange', handleChange);
    return () => document.removeEventListener('visibilitychange', handleChange);
}

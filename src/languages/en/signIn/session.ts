export const session = {
    offlineMessageRetry: "Looks like you're offline. Please check your connection and try again.",
};

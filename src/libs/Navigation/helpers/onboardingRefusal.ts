let showNotice: (() => void) | undefined;

/** Registers what tells the user that the setup questions come first. */
export function onOnboardingRefusal(show: () => void) {
    showNotice = show;
}

export function notifyOnboardingRefusal() {
    showNotice?.();
}

/** A new user's first minutes: the setup questions, and the welcome and tasks that they end in. */
export * from './answers';
export * from './completeOnboarding';
export * from './entry';
export * from './navigateAfterOnboarding';

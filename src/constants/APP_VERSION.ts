/** The version of this build; "0" in processes that run without a bundle. */
export const APP_VERSION = typeof __APP_VERSION__ === 'undefined' ? '0' : __APP_VERSION__;

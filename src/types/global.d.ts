/** The settings of this build as the bundler wrote them in; absent in processes that run without a bundle. */
declare const __BUILD_ENV__: Partial<Record<string, string>> | undefined;

declare const __APP_VERSION__: string;

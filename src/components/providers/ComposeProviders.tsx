import type {ComponentType, ReactNode} from 'react';

interface ComposeProvidersProps {
    /** The first one stands outermost. */
    components: ReadonlyArray<ComponentType<{children: ReactNode}>>;
    children: ReactNode;
}

/** Nests providers that would otherwise make a staircase. */
export function ComposeProviders({components, children}: ComposeProvidersProps) {
    return components.reduceRight<ReactNode>((content, Provider) => <Provider>{content}</Provider>, children);
}

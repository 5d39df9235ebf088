export function App() {
    return <p>New Tallivo</p>;
}

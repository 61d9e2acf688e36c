import Route from './reimagined/Route'

export default function App() {
  return <Route />
}

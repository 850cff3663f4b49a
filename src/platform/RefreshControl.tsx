/** Pull to refresh, for the `refreshControl` of a list or scroll view. React Native's own does nothing in a browser. */
export { RefreshControl } from 'react-native';

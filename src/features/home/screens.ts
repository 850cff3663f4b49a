export { HomeTabNavigator as Dashboard } from './HomeTabNavigator';

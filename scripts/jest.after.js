// A screen that is loaded lazily takes over a second when nothing is transpiled yet.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 15_000 });

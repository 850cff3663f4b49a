import { store } from '..';
import { logout } from '../slices/auth';

/** Logs the user out; with `navigate` the intro slides are opened as well. */
export const resetStore = (navigate = false) => {
  store.dispatch(logout(navigate));
};

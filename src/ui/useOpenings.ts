import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

/**
 * How often the screen was opened while it stood there. As the key of its content it lets that begin anew with each link,
 * even the same one again.
 */
export function useOpenings() {
  const { params } = useRoute();
  const [opened, setOpened] = useState({ params, times: 1 });
  if (opened.params !== params) setOpened({ params, times: opened.times + 1 });
  return opened.times;
}

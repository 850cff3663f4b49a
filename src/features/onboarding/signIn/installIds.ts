import type { InstallIds } from '@/api/types/signIn';
import { analyticsService, attribution } from '@/platform/services';

const LONGEST_WAIT = 2000;

/** A service that fails or stays silent must not keep anybody from signing in: its id is then left out. */
async function idOf(service: () => Promise<string>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), LONGEST_WAIT);
  });
  try {
    return (await Promise.race([service(), silence])) || undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

export async function installIds(): Promise<InstallIds> {
  const [appsFlyerId, googleAppInstanceId] = await Promise.all([
    idOf(attribution.getId),
    idOf(analyticsService.getAppInstanceId),
  ]);
  return { appsFlyerId, googleAppInstanceId };
}

export type MotorClubRoutes = {
  GlobalDeeplink: { category?: string; vid?: string; screen?: string; section?: string } | undefined;
  MotorHome: { vehicleId?: number; type?: string } | undefined;
};

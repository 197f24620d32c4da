export interface Place {
  latitude: number;
  longitude: number;
  name: string;
  address: string;
}

export interface LocationService {
  isServiceOn(): boolean;
  position(): Promise<{ latitude: number; longitude: number }>;
  /** Shows a place on the map. */
  showPlace(place: Place): void;
}

/** A period. */
export interface MenstruationRecord {
  /** Empty in a new one that is submitted. */
  id: string;
  /** "YYYY-MM-DD". Both ends empty, and no length: the record is to be deleted. */
  startDateStr: string;
  /** Empty while the period is open. */
  endDateStr: string;
  /** Both ends included; of an open period, as long as it is known to last. */
  durationOfDays: number;
}

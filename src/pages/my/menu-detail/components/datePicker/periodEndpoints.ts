import { signedIn } from "@/api/endpoint";

/** Days are "YYYY-MM-DD". */
export const menstruationTurnOn = signedIn.post<{ startTime: string }, null>(
  "/plan-plate/menstruation/turnOn",
);
export const menstruationTurnDown = signedIn.post<{ endTime: string; recordId: string }, null>(
  "/plan-plate/menstruation/turnDown",
);

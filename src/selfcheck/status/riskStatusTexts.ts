/*
 * Maps each risk status to its message; the satisfies clause makes a forgotten status a type
 * error.
 */
import type { RiskStatus } from './getRiskStatus';
import { yourStatusMessages } from './yourStatusMessages';

export const riskStatusTexts = {
  unknown: yourStatusMessages.unknownStatus,
  expired: yourStatusMessages.expiredStatus,
  red: yourStatusMessages.redStatus,
  green: yourStatusMessages.greenStatus,
} satisfies Record<RiskStatus, object>;

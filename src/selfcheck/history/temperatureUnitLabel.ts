/**
 * Gives temperature unit codes their display label; other units have none.
 */
export type TemperatureUnitLabel = '°C' | '°F';

export function temperatureUnitLabel(unit: string | undefined): TemperatureUnitLabel | undefined {
  return unit === 'C' || unit === 'F' ? `°${unit}` : undefined;
}

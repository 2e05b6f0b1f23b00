import { hours, minutes, seconds } from '../timeUnits';

export const toSeconds = (milliseconds: number) => milliseconds / seconds(1);
export const toMinutes = (milliseconds: number) => milliseconds / minutes(1);
export const toHours = (milliseconds: number) => milliseconds / hours(1);

/*
 * Shows that the identifier outlives both the local storage and the injector, so it must be kept
 * elsewhere.
 */
import { TestBed } from '@angular/core/testing';
import { DeviceId } from './device-id';

it('keeps the device identifier through a wipe of the local storage and a restart', async () => {
  const id = await TestBed.inject(DeviceId).get();
  expect(id).toMatch(/^[\w-]{8,}$/);

  localStorage.clear();
  TestBed.resetTestingModule();
  expect(await TestBed.inject(DeviceId).get()).toBe(id);
});

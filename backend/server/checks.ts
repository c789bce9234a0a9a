import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { ConfirmedAction } from '@/core/records/account';
import { me } from './access';
import { text } from './fields';
import { refuse, validate } from './refusal';
import type { World } from './world';

const proof = z.object({ check_password_token: text });

/** A sensitive change needs the token that a checked password or e-mailed code gave for it. */
export function requireCheck(world: World, request: FastifyRequest, action: ConfirmedAction): void {
  const check = world.state.checks.read(validate(proof, request.body).check_password_token);
  if (check?.userId !== me(request).user.id || check.action !== action) {
    refuse('check_password_expired', 'Please confirm your password again.');
  }
}

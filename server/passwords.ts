/*
 * Turns passwords into salted scrypt hashes, and checks an entered one by hashing it again with
 * the kept salt.
 */
import { randomBytes, scryptSync, timingSafeEqual } from "node:crypto";

export interface KeptPassword {
  salt: Buffer;
  hash: Buffer;
}

/**
 * `timingSafeEqual` throws on unequal lengths, so both sides need these 32 bytes.
 */
const hash = (password: string, salt: Buffer) => scryptSync(password, salt, 32);

export function keepPassword(password: string): KeptPassword {
  const salt = randomBytes(16);
  return { salt, hash: hash(password, salt) };
}

export const isPassword = (password: string, kept: KeptPassword) =>
  timingSafeEqual(hash(password, kept.salt), kept.hash);

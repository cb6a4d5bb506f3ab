// File systems allow 255 bytes, and a character takes up to four.
const MAX_STEM_LENGTH = 60;

/** Reduces a name from outside to one path segment that is safe in a path and in a file URL. */
export function safeFileName(name: string, fallback = 'document'): string {
  // Slashes are replaced rather than cut at: titles hold dates such as "EOB 03/05/2024".
  const cleaned = name.replace(/[\p{Cc}\p{Cf}/\\:*?"<>|#%]/gu, '_').replace(/^[._\s]+|[.\s]+$/g, '');
  const extension = /\.\w{1,8}$/.exec(cleaned)?.[0] ?? '';
  const stem = cleaned.slice(0, cleaned.length - extension.length);
  return (Array.from(stem).slice(0, MAX_STEM_LENGTH).join('') || fallback) + extension;
}

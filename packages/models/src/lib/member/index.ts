export { MemberIdSchema, MemberRole, MemberSchema } from './models';

import { useState } from 'react';
import { Auth } from '@/core/auth';
import { useParams } from '@/ui/navigation/routes';
import { WriterProfile } from './profile/WriterProfile';

/** A writer's public profile. */
export default function WriterScreen() {
  const { id, ...params } = useParams<'ProfileWriterScreen'>();
  const [ownId = 0] = useState(() => Auth.currentUserValue?.id);
  const writerId = id ?? ownId;
  return <WriterProfile key={writerId} id={writerId} {...params} />;
}

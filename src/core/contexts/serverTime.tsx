import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Auth } from '../auth';

interface ServerTime {
  /** The server's whole answer; none until it arrives. */
  time?: { time: string };
}

const TimeContext = createContext({ want: () => {} } as ServerTime & { want: () => void });

/** Asks for the server's time once, when the first screen wants it. */
export function AuthTimeProvider({ children }: { children: ReactNode }) {
  const [time, setTime] = useState<ServerTime['time']>();
  const [isWanted, setWanted] = useState(false);

  useEffect(() => {
    if (!isWanted) return;
    Auth.authTime().then(setTime, (failure: unknown) => console.log('Server time', failure));
  }, [isWanted]);

  return <TimeContext value={{ time, want: () => setWanted(true) }}>{children}</TimeContext>;
}

export function useTime(): ServerTime {
  const { time, want } = useContext(TimeContext);
  useEffect(want, [want]);
  return { time };
}

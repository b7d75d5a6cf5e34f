import { useOnMount } from '@/components/hooks/useOnMount';
import { useOperation } from '@/core/view-model/useOperation';
import { CodeByActivationMemberLinkDocument } from '@/graphql/generated/operations';

/** Trades the end of an activation link for its six digits when the screen opens. A failure is silent. */
export function useParseLink(link: string | null | undefined, onCode: (code: string) => void) {
  const [lookUp, { loading }] = useOperation(CodeByActivationMemberLinkDocument, {
    onSuccess({ codeByActivationMemberLink: answer }) {
      if (answer?.unpackedCode) onCode(answer.unpackedCode);
    },
  });
  useOnMount(() => {
    if (link) void lookUp({ link });
  });
  return { isLoadingParseLink: loading };
}

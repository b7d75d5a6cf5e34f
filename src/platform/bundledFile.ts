import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';

/** The bytes of a file that ships with the app, in Base64. */
export async function readBundledFile(module: number | string): Promise<string> {
  const { localUri, uri } = await Asset.fromModule(module).downloadAsync();
  return new File(localUri ?? uri).base64();
}

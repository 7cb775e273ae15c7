/*
 * Takes a join code from the member and passes it on once it has its full length. The typed text
 * and the error flag live here, while the search and its loading state belong to the caller.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputOpt } from '@/ui/pvl/inputs/PVLInputOpt';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type JoinCodeInputProps = {
  /** Gets null for a code that is too short. */
  onCodeSubmit: (code: string | null) => void;
  loading?: boolean;
};

const codeLength = 6;

/** The code that a club hands out to those who may join it. */
export function JoinCodeInput({ onCodeSubmit, loading = false }: JoinCodeInputProps) {
  const { localText } = useTranslation('JoinCodeInput');
  const [code, setCode] = useState('');
  const [isTooShort, setIsTooShort] = useState(false);

  const submit = () => {
    // Checked on submit only, so no error appears during typing. "AB12" has 4 of 6 characters: the
    // error shows and the caller gets null.
    const isComplete = code.length === codeLength;
    setIsTooShort(!isComplete);
    onCodeSubmit(isComplete ? code : null);
  };

  // The keyboard's submit key tests `loading` itself, because it reaches `submit` without going
  // through the button.
  return (
    <View style={styles.column}>
      <PVLLabel tag="b1" odd="t2">
        {localText.description}
      </PVLLabel>
      <PVLInputOpt
        type="numeric+upper"
        maxLength={codeLength}
        onValueChange={setCode}
        errorMessage={isTooShort ? fillString(localText.error, codeLength) : undefined}
        onSubmitEditing={() => !loading && submit()}
      />
      <PVLButton tag="p" size="l" title={localText.submit} loading={loading} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16, padding: 16, paddingTop: 8 } });

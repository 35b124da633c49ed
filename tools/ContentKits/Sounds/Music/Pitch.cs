namespace VEM.ContentBuilding.Sounds;

/// <summary>Pitches as semitone numbers: 60 is middle C, 69 is the A at 440 Hz.</summary>
static class Pitch
{
    const string Steps = "c.d.ef.g.a.b";

    public static double Frequency(int pitch) => 440 * Math.Pow(2, (pitch - 69) / 12.0);

    /// <summary>Reads a note such as <c>c4</c>, <c>f#5</c> or <c>bb3</c>.</summary>
    public static bool TryRead(string text, out int pitch)
    {
        pitch = 0;
        int place = 0;
        if (!TryReadStep(text, ref place, out int step) || place != text.Length - 1 || !char.IsAsciiDigit(text[place]))
            return false;
        pitch = step + 12 * (text[place] - '0' + 1);
        return true;
    }

    /// <summary>Reads the letter of a note, upper or lower case, with its sharp or flat.</summary>
    public static bool TryReadStep(string text, ref int place, out int step)
    {
        step = place < text.Length && char.IsAsciiLetter(text[place]) ? Steps.IndexOf(char.ToLowerInvariant(text[place])) : -1;
        if (step < 0)
            return false;
        place++;
        if (place < text.Length && text[place] is '#' or 'b')
            step += text[place++] == '#' ? 1 : -1;
        return true;
    }
}

namespace VEM.ContentBuilding.Sounds;

/// <summary>A chord, written for example as <c>Am7</c> or <c>D/F#</c>.</summary>
sealed class Chord
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["5"] = [0, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["mmaj7"] = [0, 3, 7, 11],
        ["9"] = [0, 2, 4, 7, 10],
        ["m9"] = [0, 2, 3, 7, 10],
        ["maj9"] = [0, 2, 4, 7, 11],
        ["add9"] = [0, 2, 4, 7],
        ["madd9"] = [0, 2, 3, 7],
        ["69"] = [0, 2, 4, 7, 9],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["9sus4"] = [0, 2, 5, 7, 10],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["aug"] = [0, 4, 8],
        ["7b9"] = [0, 1, 4, 7, 10],
    };

    readonly int root;
    readonly int bass;
    readonly int[] steps;

    Chord(int root, int bass, int[] steps)
    {
        this.root = (root + 12) % 12;
        this.bass = (bass + 12) % 12;
        this.steps = steps;
    }

    public static bool TryRead(string text, out Chord chord)
    {
        chord = null!;
        int place = 0;
        if (!Pitch.TryReadStep(text, ref place, out int root))
            return false;
        int slash = text.IndexOf('/');
        string kind = slash < 0 ? text[place..] : text[place..slash];
        int bass = root;
        int bassPlace = slash + 1;
        if (slash >= 0 && !Pitch.TryReadStep(text, ref bassPlace, out bass) || !kinds.TryGetValue(kind, out int[]? steps))
            return false;
        chord = new Chord(root, bass, steps);
        return true;
    }

    public bool Contains(int pitch) => steps.Contains((pitch - root + 120) % 12);

    /// <summary>One of the chord's tones, counted upwards from a pitch. The lowest is number 1.</summary>
    public int Tone(int number, int from)
    {
        for (int pitch = from; ; pitch++)
        {
            if (Contains(pitch) && --number == 0)
                return pitch;
        }
    }

    /// <summary>A full chord, upwards from a pitch. It leaves out tones that are only a semitone above the previous one.</summary>
    public IEnumerable<int> Voices(int count, int from)
    {
        int last = -2;
        for (int pitch = from; count > 0; pitch++)
        {
            if (!Contains(pitch) || pitch == last + 1)
                continue;
            yield return pitch;
            last = pitch;
            count--;
        }
    }

    /// <summary>The first bass tone at or above a pitch.</summary>
    public int Bass(int from) => from + (bass - from % 12 + 12) % 12;

    /// <summary>The first pitch, from the given one upwards, that is the chord's fifth or what it has instead.</summary>
    public int Fifth(int from)
    {
        int fifth = steps.Contains(7) ? 7 : steps.First(step => step is 6 or 8);
        return from + ((root + fifth) % 12 - from % 12 + 12) % 12;
    }
}

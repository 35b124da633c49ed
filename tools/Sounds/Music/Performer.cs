/*
 * Turns the written tokens of a score's sections into timed notes. Play goes through the sections
 * in turn and gives each line to PlayLine, which works out the time and strength of each token and
 * keeps track of what is sounding. Sound then adds one note for each pitch that Pitches finds in
 * the token. Small deviations come from seeds made of the note's place, so the same score gives
 * the same notes again.
 */
using System.Globalization;

namespace VEM.ContentBuilding.Sounds;

/// <summary>Reads a section's bars as players do: fills in chords, leans on the beat, and is never quite exact.</summary>
sealed class Performer(Score score)
{
    /// <summary>
    /// A section has as many bars as it has chord entries: 4 bars of 4 beats at tempo 120 last 8
    /// seconds.
    /// </summary>
    public double Seconds(IEnumerable<string> sections) =>
        sections.Sum(name => score.Sections[name].Chords.Length) * score.Beats * 60 / score.Tempo;

    /// <summary>
    /// Notes come section by section and line by line, not sorted by time. The turn goes into the
    /// seeds, so a section that comes again is varied.
    /// </summary>
    public List<Note> Play(IEnumerable<string> sections, double start)
    {
        var notes = new List<Note>();
        double bar = score.Beats * 60 / score.Tempo;
        int turn = 0;
        foreach (string name in sections)
        {
            Section section = score.Sections[name];
            foreach ((Track track, string[][] bars) in section.Lines)
                PlayLine(notes, section, track, bars, start, turn);
            start += section.Chords.Length * bar;
            turn++;
        }
        return notes;
    }

    void PlayLine(List<Note> notes, Section section, Track track, string[][] bars, double start, int turn)
    {
        // Strength and the sounding token carry over from bar to bar, but start anew with each
        // line of each section.
        double strength = 0.75;
        int first = notes.Count;
        string sounding = ".";
        for (int bar = 0; bar < section.Chords.Length; bar++)
        {
            // A line with fewer bars than the section starts over: two bars fill four as 0, 1, 0,
            // 1.
            string[] tokens = bars[bar % bars.Length];
            int count = tokens.Count(token => !IsStrength(token));
            // A bar that is written more coarsely than its chords change is read as finely as they do.
            int parts = count % section.Chords[bar].Length == 0 ? 1 : section.Chords[bar].Length;
            // One token over two chords in 4 beats gives 2 parts of 2 beats; four tokens over two
            // chords stay whole, 1 beat each.
            double step = score.Beats / (count * parts),
                beat = 0;
            foreach (string written in tokens)
            {
                if (IsStrength(written))
                {
                    strength = double.Parse(written[1..^1], CultureInfo.InvariantCulture) / 100;
                    continue;
                }
                for (int part = 0; part < parts; part++, beat += step)
                {
                    string token = part == 0 ? written : "-";
                    double at = start + Time(bar * score.Beats + beat),
                        until = start + Time(bar * score.Beats + beat + step);
                    // What is held of a chord moves on with it.
                    if (
                        token == "-"
                        && sounding is "*" or "R"
                        && beat > 0
                        && ChordAt(section, bar, beat) != ChordAt(section, bar, beat - step)
                    )
                        token = sounding;
                    // A dash on the first beat of a bar gets here even if the chord is new, and
                    // only lengthens what sounds. After a rest it stays silent.
                    if (token == "-")
                    {
                        if (sounding != ".")
                            Stretch(notes, first, until);
                        continue;
                    }
                    sounding = token;
                    if (token == ".")
                        continue;
                    // Must be set before Sound adds its notes, as Stretch lengthens all notes from
                    // here to the end of the list.
                    first = notes.Count;
                    int seed = Noise.Seed(turn * 977 + bar, (int)(beat * 48), score.Tracks.IndexOf(track));
                    Sound(notes, track, ReadChord(section, bar, beat), token, at, until - at, strength * Lean(beat), seed);
                }
            }
        }
    }

    static bool IsStrength(string token) => token[0] == '<';

    // The time at which a beat falls, with the second half of each beat late when the piece swings.
    double Time(double beat)
    {
        // The small addend lets a beat that rounding left just below 3 count as 3. With a swing of
        // 60, beat 1.5 falls at 1.6, which is 0.8 seconds at tempo 120; 50 is even.
        double whole = Math.Floor(beat + 1e-9),
            part = Math.Max(0, beat - whole),
            late = score.Swing / 100;
        double swung = part < 0.5 ? part * 2 * late : late + (part - 0.5) * 2 * (1 - late);
        return (whole + swung) * 60 / score.Tempo;
    }

    double Lean(double beat) =>
        beat == 0 ? 1.08
        : beat == Math.Floor(beat) ? 1
        : 0.93;

    /// <summary>
    /// Measured from each note's own start, so the notes of a strummed chord end together.
    /// </summary>
    static void Stretch(List<Note> notes, int first, double until)
    {
        for (int i = first; i < notes.Count; i++)
            notes[i] = notes[i] with { Seconds = until - notes[i].At };
    }

    /// <summary>
    /// Chords share the bar evenly: with two in 4 beats, the second holds from beat 2. The addend
    /// makes up for rounding in the summed beats.
    /// </summary>
    string ChordAt(Section section, int bar, double beat)
    {
        string[] chords = section.Chords[bar];
        return chords[(int)((beat + 1e-6) * chords.Length / score.Beats)];
    }

    Chord ReadChord(Section section, int bar, double beat)
    {
        string text = ChordAt(section, bar, beat);
        return Chord.TryRead(text, out Chord chord)
            ? chord
            : throw new FormatException($"Section {section.Name} has an unknown chord {text}.");
    }

    void Sound(List<Note> notes, Track track, Chord chord, string token, double at, double seconds, double strength, int seed)
    {
        // Marks are taken off from the end and add up, so two commas give 0.36 of the strength.
        // The last character stays, whatever it is.
        for (; token.Length > 1 && token[^1] is '!' or ',' or '\''; token = token[..^1])
        {
            strength *=
                token[^1] == '!' ? 1.25
                : token[^1] == ',' ? 0.6
                : 1;
            seconds *= token[^1] == '\'' ? 0.45 : 1;
        }
        int count = 0;
        foreach (int pitch in Pitches(track, chord, token))
        {
            // Each pitch has its own noise, drawn in a fixed order; another draw in between would
            // change the values after it.
            var chance = new Noise(Noise.Seed(seed, count));
            double late = (1 + chance.Next()) / 2 * score.Wobble + count * track.Strum;
            double loud = Math.Clamp(strength * (1 + 0.07 * chance.Next()), 0.02, 1);
            notes.Add(new Note(track, at + late, seconds, pitch + score.Lift, loud, chance.Next(3)));
            count++;
        }
    }

    /// <summary>
    /// Parts joined by a plus sound together: "R+5" is the bass and the chord's tone 5. Only "*"
    /// must stand alone, and "x" ignores the chord.
    /// </summary>
    static IEnumerable<int> Pitches(Track track, Chord chord, string token)
    {
        if (token == "*")
            return chord.Voices(track.Voices, track.From);
        return token
            .Split('+')
            .Select(part =>
                part switch
                {
                    "x" => track.From,
                    "R" => chord.Bass(track.From),
                    "O" => chord.Bass(track.From) + 12,
                    "F" => chord.Fifth(chord.Bass(track.From)),
                    [>= '1' and <= '9'] => chord.Tone(part[0] - '0', track.From),
                    _ => Pitch.TryRead(part, out int pitch) ? pitch : throw new FormatException($"{track.Name} cannot play {part}."),
                }
            );
    }
}

/*
 * Turns the sections of a score into timed notes that deviate slightly, as human players do. For
 * each track's line in a section, Read makes strokes counted in beats, Sound turns each stroke and
 * the chord under it into notes in seconds, and Tie may join these to the notes before. All chance
 * is seeded from a stroke's place and track, and nothing is remembered between calls.
 */
using System.Globalization;

namespace VEM.ContentBuilding.Sounds;

/// <summary>Plays a section's bars like human players: fills in chords, accents the beat, and is never quite exact.</summary>
sealed class Performer(Score score)
{
    /// <summary>A token that is played, in beats from the section's beginning.</summary>
    readonly record struct Stroke(string Token, double Beat, double Beats, double Strength);

    /// <summary>
    /// Swing doesn't matter here, since it leaves whole beats in place. Eight bars of 4 beats at
    /// tempo 100 last 8 * 4 * 60 / 100 = 19.2 seconds.
    /// </summary>
    public double Seconds(IEnumerable<string> sections) =>
        sections.Sum(name => score.Sections[name].Chords.Length) * score.Beats * 60 / score.Tempo;

    public List<Note> Play(IEnumerable<string> sections, double start)
    {
        var notes = new List<Note>();
        // Gives a section that comes twice in one call other seeds the second time. It restarts at
        // 0 in each call, so that every repetition of the loop is seeded alike and the recorder
        // can blend one into another.
        int turn = 0;
        foreach (string name in sections)
        {
            Section section = score.Sections[name];
            foreach ((Track track, string[][] bars) in section.Lines)
                PlayLine(notes, section, track, bars, start, turn);
            start += Seconds([name]);
            turn++;
        }
        return notes;
    }

    void PlayLine(List<Note> notes, Section section, Track track, string[][] bars, double start, int turn)
    {
        // The last stroke's notes wait here, because Tie may still move some of them into the next
        // stroke. The list is new for each line, so ties don't reach across sections.
        List<Note> before = [];
        foreach (Stroke stroke in Read(section, bars))
        {
            if (stroke.Token == ".")
                continue;
            int seed = Noise.Seed(turn * 977 + (int)stroke.Beat, (int)(stroke.Beat * 48), score.Tracks.IndexOf(track));
            List<Note> now = Sound(track, ChordAt(section, stroke.Beat), stroke, start, seed);
            if (track.Hold > 100)
                Tie(before, now);
            notes.AddRange(before);
            before = now;
        }
        notes.AddRange(before);
    }

    /// <summary>Turns tokens into strokes. A held chord is struck again when the harmony changes.</summary>
    List<Stroke> Read(Section section, string[][] bars)
    {
        var strokes = new List<Stroke>();
        // A strength lasts until the next mark, even across bars, but each line begins again at
        // 0.75 in each section.
        double strength = 0.75;
        for (int bar = 0; bar < section.Chords.Length; bar++)
        {
            string[] tokens = bars[bar % bars.Length];
            int count = tokens.Count(token => !IsStrength(token));
            // If the tokens of a bar can't be divided evenly among its chords, each token is split, so that the chords can change within
            // it.
            int parts = count % section.Chords[bar].Length == 0 ? 1 : section.Chords[bar].Length;
            // With 4 beats, 3 tokens and 2 chords, each token has 2 parts of 4 / (3 * 2) = 0.67
            // beats.
            double beats = score.Beats / (count * parts),
                beat = bar * score.Beats;
            foreach (string token in tokens)
            {
                if (IsStrength(token))
                {
                    strength = double.Parse(token[1..^1], CultureInfo.InvariantCulture) / 100;
                    continue;
                }
                for (int part = 0; part < parts; part++, beat += beats)
                    Add(strokes, new Stroke(part == 0 ? token : "-", beat, beats, strength), section);
            }
        }
        return strokes;
    }

    /// <summary>
    /// A "-" lengthens the last stroke or rest. Only a bare "*" or "R" is struck again, when the
    /// chord's name differs from the one where that stroke began. Before the first stroke, "-" adds
    /// nothing.
    /// </summary>
    void Add(List<Stroke> strokes, Stroke stroke, Section section)
    {
        Stroke last = strokes.Count > 0 ? strokes[^1] : new Stroke(".", 0, 0, 0);
        if (stroke.Token != "-")
            strokes.Add(stroke);
        else if ((last.Token is "*" or "R") && NameAt(section, stroke.Beat) != NameAt(section, last.Beat))
            strokes.Add(stroke with { Token = last.Token });
        else if (strokes.Count > 0)
            strokes[^1] = last with { Beats = last.Beats + stroke.Beats };
    }

    static bool IsStrength(string token) => token[0] == '<';

    /// <summary>
    /// The 1e-6 keeps a beat that rounding left just below a border from falling into the previous
    /// bar or chord.
    /// </summary>
    string NameAt(Section section, double beat)
    {
        int bar = (int)(beat / score.Beats + 1e-6);
        string[] chords = section.Chords[bar];
        return chords[(int)((beat / score.Beats - bar + 1e-6) * chords.Length)];
    }

    Chord ChordAt(Section section, double beat)
    {
        string name = NameAt(section, beat);
        return Chord.TryRead(name, out Chord chord)
            ? chord
            : throw new FormatException($"Section {section.Name} has an unknown chord {name}.");
    }

    List<Note> Sound(Track track, Chord chord, Stroke stroke, double start, int seed)
    {
        string token = stroke.Token;
        double at = start + Time(stroke.Beat),
            seconds = start + Time(stroke.Beat + stroke.Beats) - at,
            strength = stroke.Strength * Accent(stroke.Beat % score.Beats);
        // Marks multiply: "x!'" is 1.25 times as strong and 0.45 times as long. The last remaining
        // character is never removed.
        for (; token.Length > 1 && token[^1] is '!' or ',' or '\''; token = token[..^1])
        {
            strength *= token[^1] switch
            {
                '!' => 1.25,
                ',' => 0.6,
                _ => 1,
            };
            seconds *= token[^1] == '\'' ? 0.45 : 1;
        }
        var notes = new List<Note>();
        foreach (int pitch in Pitches(track, chord, token))
        {
            // Each tone has its own chance, drawn in a fixed order: lateness, strength, seed.
            // Another draw in between would change those after it.
            var chance = new Noise(Noise.Seed(seed, notes.Count));
            double late = (1 + chance.Next()) / 2 * score.Wobble + notes.Count * track.Strum;
            double loud = Math.Clamp(strength * Rise(pitch) * (1 + 0.07 * chance.Next()), 0.02, 1);
            notes.Add(new Note(track, at + late, seconds, pitch + score.Lift, loud, chance.Next(3)));
        }
        return notes;
    }

    /// <summary>A tone that two chords share is held instead of struck again: the second chord's note begins with the first's.</summary>
    static void Tie(List<Note> before, List<Note> now)
    {
        for (int i = 0; i < now.Count; i++)
        {
            Note next = now[i];
            // The tolerance of 0.03 seconds allows for the players' lateness. A note at 0 and one
            // at 2.01, both 2 seconds long, become one of 4.01 seconds. It has to leave the
            // earlier list, or PlayLine would add it twice.
            int held = before.FindIndex(note => note.Pitch == next.Pitch && Math.Abs(note.At + note.Seconds - next.At) < 0.03);
            if (held < 0)
                continue;
            now[i] = before[held] with { Seconds = next.At + next.Seconds - before[held].At };
            before.RemoveAt(held);
        }
    }

    // The time of a beat. With swing, the second half of each beat is late.
    double Time(double beat)
    {
        // With swing 60, beat 1.25 becomes 1.3, 1.5 becomes 1.6 and 1.75 becomes 1.8. The 1e-9
        // lifts a beat that rounding left just below a whole one, and Max then keeps its part from
        // being negative.
        double whole = Math.Floor(beat + 1e-9),
            part = Math.Max(0, beat - whole),
            late = score.Swing / 100;
        double swung = part < 0.5 ? part * 2 * late : late + (part - 0.5) * 2 * (1 - late);
        return (whole + swung) * 60 / score.Tempo;
    }

    static double Accent(double beat) =>
        beat < 1e-6 ? 1.08
        : Math.Abs(beat - Math.Round(beat)) < 1e-6 ? 1
        : 0.93;

    // A melody gets louder as it rises.
    static double Rise(int pitch) => 1 + Math.Clamp((pitch - 72) * 0.012, -0.12, 0.12);

    /// <summary>
    /// For Am counted from 55, "1+3" gives 57 and 64. The pitches are computed lazily, so an
    /// unknown token throws only while Sound goes through them.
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

namespace VEM.ContentBuilding.Sounds;

/// <summary>Plays a score, and cuts it into an intro and a loop that follow each other without an audible seam.</summary>
/// <remarks>
/// A loop that began at its first note would lose what still rings from the bars before. So the file of an intro continues into the
/// loop until the intro itself has faded away, and the file of the loop begins and ends at that moment.
/// </remarks>
sealed class Recorder(Score score, Orchestra orchestra)
{
    const int Rate = StereoBuffer.Rate;
    const int Overlap = 4 * Rate;
    const int Blend = Rate / 20;
    const float Ceiling = 0.8f;
    const double Air = 3.5;
    const float Width = 1.8f;
    const float Silence = 0.001f;

    readonly Performer performer = new(score);
    float[] page = [];

    /// <summary>The finished sounds by the suffix of their file names.</summary>
    public Dictionary<string, (StereoBuffer Sound, StereoBuffer? Before)> Record()
    {
        if (score.Once.Length > 0)
            return new() { [""] = (RecordOnce(), null) };
        int length = (int)Math.Round(performer.Seconds(score.Loop) * Rate);
        StereoBuffer twice = Play([], length + Overlap, length);
        float gain = Gain(twice.Part(Overlap, length));
        Finish(twice, gain);
        // Makes the second repetition end exactly like the first.
        Crossfade(twice, length + Overlap, twice, Overlap);
        if (score.Intros.Count == 0)
            return new()
            {
                [""] = (Join(twice.Part(length, Overlap), twice.Part(Overlap, length - Overlap)), twice.Part(length - Rate, Rate)),
            };

        StereoBuffer before = twice.Part(0, Overlap);
        var sounds = new Dictionary<string, (StereoBuffer, StereoBuffer?)> { ["_loop"] = (twice.Part(Overlap, length), before) };
        foreach ((string ending, string[] sections) in score.Intros)
        {
            int end = (int)Math.Round(performer.Seconds(sections) * Rate) + Overlap;
            StereoBuffer intro = Play(sections, end, length);
            Finish(intro, gain);
            Crossfade(intro, end, twice, Overlap);
            sounds[ending] = (intro, null);
        }
        return sounds;
    }

    StereoBuffer RecordOnce()
    {
        int length = (int)((performer.Seconds(score.Once) + score.Room) * Rate);
        StereoBuffer sound = Mix(performer.Play(score.Once, 0), length, 0, 0);
        Finish(sound, Gain(sound));
        return FadeOut(sound);
    }

    // Cuts off the silence at the end.
    static StereoBuffer FadeOut(StereoBuffer sound)
    {
        int end = sound.Length;
        while (end > Rate / 20 && Math.Abs(sound.Left[end - 1]) + Math.Abs(sound.Right[end - 1]) < Silence)
            end--;
        StereoBuffer heard = sound.Part(0, end);
        int fade = Math.Min(end / 4, Rate / 5);
        for (int i = 0; i < fade; i++)
        {
            heard.Left[^(i + 1)] *= i / (float)fade;
            heard.Right[^(i + 1)] *= i / (float)fade;
        }
        return heard;
    }

    /// <summary>Plays an intro, and then the loop until the length is filled.</summary>
    StereoBuffer Play(string[] intro, int length, int loop)
    {
        double start = performer.Seconds(intro);
        List<Note> notes = performer.Play(intro, 0);
        for (double at = start; at * Rate < length; at += loop / (double)Rate)
            notes.AddRange(performer.Play(score.Loop, at));
        return Mix(notes, length, (int)Math.Round(start * Rate), loop);
    }

    StereoBuffer Mix(List<Note> notes, int length, int origin, int loop)
    {
        var dry = new StereoBuffer(length);
        var room = new StereoBuffer(length);
        var sound = new StereoBuffer(length);
        foreach (IGrouping<Track, Note> part in notes.GroupBy(note => note.Track))
        {
            Track track = part.Key;
            sound.Clear();
            foreach (Note note in part)
                Add(sound, track, note);
            if (track.Chorus > 0)
                Chorus.Apply(sound, (float)track.Chorus / 100, origin, loop);
            float gain = (float)Math.Pow(10, track.Gain / 20);
            dry.Add(sound, gain);
            room.Add(sound, gain * (float)track.Room / 100);
        }
        new Reverb(score.Room, 0.7 + score.Room / 6).Apply(room);
        dry.Add(room);
        dry.Widen(Width);
        return dry;
    }

    void Add(StereoBuffer sound, Track track, Note note)
    {
        int at = (int)(note.At * Rate);
        if (at >= sound.Length)
            return;
        var tone = new Tone(Pitch.Frequency(note.Pitch), Math.Max(0.03, note.Seconds * track.Hold / 100), note.Strength, note.Seed);
        double place = (track.Pan + track.Wide * Math.Clamp((note.Pitch - 64) / 24.0, -1, 1)) / 100;
        sound.Add(orchestra[track.Instrument].Play(tone, ref page), at, 1, (float)Math.Clamp(place, -1, 1));
    }

    float Gain(StereoBuffer sound) => (float)Math.Pow(10, (score.Loudness - Loudness.Of(sound)) / 20);

    static void Finish(StereoBuffer sound, float gain)
    {
        sound.Scale(gain);
        Biquad.HighShelf(2800, Air).Apply(sound.Left);
        Biquad.HighShelf(2800, Air).Apply(sound.Right);
        Biquad.HighPass(32).Apply(sound.Left);
        Biquad.HighPass(32).Apply(sound.Right);
        Limiter.Apply(sound, Ceiling);
    }

    /// <summary>Crossfades the sound before one moment into what another recording has before another moment.</summary>
    static void Crossfade(StereoBuffer sound, int end, StereoBuffer model, int modelEnd)
    {
        for (int i = 0; i < Blend; i++)
        {
            float part = (i + 1f) / Blend;
            int to = end - Blend + i,
                from = modelEnd - Blend + i;
            sound.Left[to] += part * (model.Left[from] - sound.Left[to]);
            sound.Right[to] += part * (model.Right[from] - sound.Right[to]);
        }
    }

    static StereoBuffer Join(StereoBuffer first, StereoBuffer second)
    {
        var both = new StereoBuffer(first.Length + second.Length);
        first.Left.CopyTo(both.Left, 0);
        first.Right.CopyTo(both.Right, 0);
        second.Left.CopyTo(both.Left, first.Length);
        second.Right.CopyTo(both.Right, first.Length);
        return both;
    }
}

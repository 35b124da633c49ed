namespace VEM.ContentBuilding.Sounds;

/// <summary>A sound effect, written as a single, very short bar of music.</summary>
sealed class EffectRecipe
{
    /// <summary>What the game uses it for.</summary>
    public required string For { get; init; }

    /// <summary>The length of the bar in seconds. Notes ring on after it.</summary>
    public double Length { get; init; } = 0.2;

    /// <summary>What each instrument plays, as in a score. A second line for the same instrument has a suffix after the name.</summary>
    public required Dictionary<string, string> Play { get; init; }

    /// <summary>Decibels below full scale.</summary>
    public double Loudness { get; init; } = -23;

    /// <summary>The reverb: how much of the sound goes into it, in percent, and how long it rings, in seconds.</summary>
    public double Room { get; init; } = 18;
    public double Ring { get; init; } = 0.9;

    /// <summary>Semitones from one sound of a series to the next.</summary>
    public int Lift { get; init; } = 1;

    /// <summary>Whether it repeats until it is stopped.</summary>
    public bool Loop { get; init; }

    /// <param name="place">Its position in the series, from 0.</param>
    public Score Score(int place)
    {
        const string Bar = "Bar";
        // A loop must last longer than its own reverb.
        string[] bars = [.. Enumerable.Repeat(Bar, Loop ? (int)Math.Ceiling(5 / Length) : 1)];
        var score = new Score
        {
            Tempo = 60 / Length,
            Beats = 1,
            Room = Ring,
            Loudness = Loudness,
            Wobble = 0,
            Lift = Lift * place,
            Loop = Loop ? bars : [],
            Once = Loop ? [] : bars,
        };
        var section = new Section
        {
            Name = Bar,
            Chords =
            [
                ["D"],
            ],
        };
        score.Sections.Add(Bar, section);
        foreach ((string name, string line) in Play)
        {
            var track = new Track
            {
                Name = name,
                Instrument = name.Split(' ')[0],
                Room = Room,
                From = 60,
            };
            score.Tracks.Add(track);
            section.Lines.Add(track, [line.Split(' ', StringSplitOptions.RemoveEmptyEntries)]);
        }
        return score;
    }
}

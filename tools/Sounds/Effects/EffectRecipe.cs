namespace VEM.ContentBuilding.Sounds;

/// <summary>A sound effect: a bar of music so short that it is one sound.</summary>
sealed class EffectRecipe
{
    /// <summary>What it is heard for.</summary>
    public required string For { get; init; }

    /// <summary>Seconds that its lines are spread over; what rings on comes after.</summary>
    public double Length { get; init; } = 0.2;

    /// <summary>What each instrument plays, as in a score. Two lines of one instrument differ in what follows its name.</summary>
    public required Dictionary<string, string> Play { get; init; }

    /// <summary>Decibels below full scale.</summary>
    public double Loudness { get; init; } = -23;

    /// <summary>Percent of the sound that goes to the room, and the seconds that rings.</summary>
    public double Room { get; init; } = 18;
    public double Ring { get; init; } = 0.9;

    /// <summary>Semitones between the sounds of a row such as <c>SE_0001-0005</c>.</summary>
    public int Lift { get; init; } = 1;

    /// <summary>Whether it goes round until it is stopped.</summary>
    public bool Loop { get; init; }

    /// <param name="place">Its number in a row, from 0.</param>
    public Score Score(int place)
    {
        const string Bar = "Bar";
        // A loop must outlast its own echo.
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

namespace VEM.ContentBuilding.Sounds;

/// <summary>A piece of music as it is written.</summary>
sealed class Score
{
    public string Title { get; set; } = "";

    /// <summary>Whether it is also heard before anything is downloaded.</summary>
    public bool IsBuiltIn { get; set; }
    public double Tempo { get; set; } = 100;

    /// <summary>Beats in a bar.</summary>
    public double Beats { get; set; } = 4;

    /// <summary>Where the second half of a beat begins, in percent of it.</summary>
    public double Swing { get; set; } = 50;

    /// <summary>How loud the piece is for the ear, in decibels below full scale.</summary>
    public double Loudness { get; set; } = -18;

    /// <summary>Seconds that the room rings.</summary>
    public double Room { get; set; } = 2;

    /// <summary>Seconds by which players may be late.</summary>
    public double Wobble { get; set; } = 0.01;

    /// <summary>Semitones that all of it is moved up.</summary>
    public int Lift { get; set; }

    public List<Track> Tracks { get; } = [];
    public Dictionary<string, Section> Sections { get; } = [];

    /// <summary>Beginnings that run into the loop, by the ending of their file's name.</summary>
    public Dictionary<string, string[]> Intros { get; } = [];
    public string[] Loop { get; set; } = [];

    /// <summary>For a piece that ends: its sections.</summary>
    public string[] Once { get; set; } = [];
}

/// <summary>An instrument's place in a piece.</summary>
sealed class Track
{
    public required string Name { get; init; }
    public required string Instrument { get; init; }

    /// <summary>Decibels.</summary>
    public double Gain { get; set; }

    /// <summary>From -100 (left) to 100 (right), and how far high and low notes stand apart.</summary>
    public double Pan { get; set; }
    public double Wide { get; set; }

    /// <summary>Percents of what goes to the room, and of the chorus.</summary>
    public double Room { get; set; } = 20;
    public double Chorus { get; set; }

    /// <summary>Where the chord's tones are counted from, and how many of them a full chord has.</summary>
    public int From { get; set; } = 55;
    public int Voices { get; set; } = 3;

    /// <summary>Percent of a note's time that it is held. Above 100, tones that two chords share are held over.</summary>
    public double Hold { get; set; } = 95;

    /// <summary>Seconds between the tones of a strummed chord.</summary>
    public double Strum { get; set; }
}

/// <summary>Some bars of a piece: its chords, and what each track plays.</summary>
sealed class Section
{
    public required string Name { get; init; }
    public string[][] Chords { get; set; } = [];

    /// <summary>Tokens of each bar; a line shorter than the section repeats.</summary>
    public Dictionary<Track, string[][]> Lines { get; } = [];
}

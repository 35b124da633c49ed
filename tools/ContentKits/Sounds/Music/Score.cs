namespace VEM.ContentBuilding.Sounds;

/// <summary>A written piece of music.</summary>
sealed class Score
{
    public string Title { get; set; } = "";

    /// <summary>Whether it is built in, because it is heard before anything is downloaded.</summary>
    public bool IsBuiltIn { get; set; }
    public double Tempo { get; set; } = 100;

    /// <summary>Beats in a bar.</summary>
    public double Beats { get; set; } = 4;

    /// <summary>Where the second half of a beat begins, in percent of the beat.</summary>
    public double Swing { get; set; } = 50;

    /// <summary>The perceived loudness of the piece, in decibels below full scale.</summary>
    public double Loudness { get; set; } = -18;

    /// <summary>The length of the reverb in seconds.</summary>
    public double Room { get; set; } = 2;

    /// <summary>How many seconds late players may be.</summary>
    public double Wobble { get; set; } = 0.01;

    /// <summary>The number of semitones by which the whole piece is transposed up.</summary>
    public int Lift { get; set; }

    public List<Track> Tracks { get; } = [];
    public Dictionary<string, Section> Sections { get; } = [];

    /// <summary>Sections that lead into the loop, by the suffix of their file names.</summary>
    public Dictionary<string, string[]> Intros { get; } = [];
    public string[] Loop { get; set; } = [];

    /// <summary>The sections of a piece that ends instead of looping.</summary>
    public string[] Once { get; set; } = [];
}

/// <summary>The part of one instrument in a piece.</summary>
sealed class Track
{
    public required string Name { get; init; }
    public required string Instrument { get; init; }

    /// <summary>Decibels.</summary>
    public double Gain { get; set; }

    /// <summary>The position from -100 (left) to 100 (right), and how far high and low notes are spread around it.</summary>
    public double Pan { get; set; }
    public double Wide { get; set; }

    /// <summary>How much of the sound goes into the reverb and into the chorus, in percent.</summary>
    public double Room { get; set; } = 20;
    public double Chorus { get; set; }

    /// <summary>The pitch from which the chord's tones are counted, and how many of them a full chord has.</summary>
    public int From { get; set; } = 55;
    public int Voices { get; set; } = 3;

    /// <summary>How long a note is held, in percent of its length. Above 100, tones that two chords share are tied.</summary>
    public double Hold { get; set; } = 95;

    /// <summary>The seconds between the tones of a strummed chord.</summary>
    public double Strum { get; set; }
}

/// <summary>Some bars of a piece: its chords, and what each track plays.</summary>
sealed class Section
{
    public required string Name { get; init; }
    public string[][] Chords { get; set; } = [];

    /// <summary>The tokens of each bar. A line that is shorter than the section repeats.</summary>
    public Dictionary<Track, string[][]> Lines { get; } = [];
}

using System.Text.Json.Nodes;

namespace VEM.ContentBuilding.Sounds;

/// <summary>Which characters say what, from <c>Recipes/Sounds/Voices</c> and the table of characters.</summary>
sealed class VoiceBook
{
    const double Loud = 0.1;
    const float Quality = 0.1f;

    static readonly JsonSerializerOptions options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    readonly Dictionary<int, Speaker> speakers = [];
    readonly Dictionary<string, Syllable[][]> moods = [];

    /// <summary>All lines. Their names are those of the files, such as <c>vo_c1003001_0044</c>.</summary>
    public List<VoiceLine> Lines { get; } = [];

    /// <exception cref="FormatException">A mood or a syllable is unknown.</exception>
    public VoiceBook(string contentFolder)
    {
        JsonObject book = JsonNode.Parse(RecipeFolder.Read(contentFolder, "Sounds/Voices"))!.AsObject();
        foreach ((string mood, JsonNode? phrases) in book["moods"]!.AsObject())
            moods[mood] = [.. phrases!.AsArray().Select(phrase => Syllable.Read((string)phrase!))];

        (int Id, string List)[] all = [.. AddCharacters(book, JsonNode.Parse(RecipeFolder.Read(contentFolder, "Characters"))!.AsObject())];
        foreach ((int who, string list) in all)
            AddLines(Prefix(who), who, book["lines"]!, only: book["fewer"]![list]?.AsArray().GetValues<string>());
        int[] fighters = [.. all.Where(each => book["fewer"]![each.List] is null).Select(each => each.Id)];
        foreach ((string name, JsonNode? line) in book["background"]!.AsObject())
            Lines.Add(new VoiceLine((int)line!["id"]!, name, (string)line["mood"]!));
        foreach (JsonNode? other in book["others"]!.AsArray())
        {
            foreach (int who in other!["who"] is { } id ? [(int)id] : fighters)
            {
                if (!speakers.ContainsKey(who))
                    AddSpeaker(book, who, null);
                AddLines((string)other["prefix"]!, who, other["lines"]!);
            }
        }
    }

    /// <summary>Everything that determines the sound of a line.</summary>
    public string Recipe(VoiceLine line) =>
        $"{line} {speakers[line.Who]} {string.Join(';', moods[line.Mood].Select(phrase => string.Join(' ', phrase)))}";

    public byte[] File(VoiceLine line) => VorbisFile.WriteVoice(Speak(line), Quality);

    public float[] Speak(VoiceLine line)
    {
        int seed = line.Name.Aggregate(17, (sum, letter) => unchecked(sum * 31 + letter));
        Syllable[][] phrases = moods[line.Mood];
        float[] sound = new Throat(speakers[line.Who], seed).Say(phrases[new Noise(seed).Next(phrases.Length)]);
        double power = sound
            .Where(sample => Math.Abs(sample) > 0.0001f)
            .Select(sample => (double)sample * sample)
            .DefaultIfEmpty(1)
            .Average();
        float gain = (float)(Loud / Math.Sqrt(power));
        return [.. sound.Select(sample => Soften(sample * gain))];
    }

    // Rounds off peaks, so that no syllable is much louder than the others.
    static float Soften(float sample) => 0.7f * MathF.Tanh(sample / 0.7f);

    /// <summary>The table holds several lists of characters, such as heroes and sisters.</summary>
    IEnumerable<(int Id, string List)> AddCharacters(JsonObject book, JsonObject characters)
    {
        foreach ((string name, JsonNode? list) in characters)
        {
            foreach (JsonNode? someone in list as JsonArray ?? [])
            {
                if (someone is not JsonObject || someone["id"] is not { } id || someone["build"] is not { } build)
                    continue;
                AddSpeaker(book, (int)id, (string)build!);
                yield return ((int)id, name);
            }
        }
    }

    void AddSpeaker(JsonObject book, int who, string? build)
    {
        JsonObject? own = book["people"]![who.ToString()]?.AsObject();
        build = (string?)own?["build"] ?? build ?? "girl";
        // A build without a voice of its own uses that of the girls.
        JsonNode merged = (book["builds"]![build] ?? book["builds"]!["girl"]!).DeepClone();
        foreach ((string key, JsonNode? value) in own ?? [])
            merged[key] = value!.DeepClone();
        Speaker speaker = merged.Deserialize<Speaker>(options)!;
        var chance = new Noise(who);
        speakers[who] = speaker with
        {
            Pitch = speaker.Pitch * Math.Pow(2, chance.Next() * 1.6 / 12),
            Size = speaker.Size * (1 + 0.03 * chance.Next()),
        };
    }

    /// <param name="only">Null for all.</param>
    void AddLines(string prefix, int who, JsonNode lines, IEnumerable<string>? only = null)
    {
        foreach ((string number, JsonNode? mood) in lines.AsObject())
        {
            if (only?.Contains(number) == false)
                continue;
            if (!moods.ContainsKey((string)mood!))
                throw new FormatException($"The voice {number} has an unknown mood {mood}.");
            Lines.Add(new VoiceLine(who, $"{prefix}{who}_{number}", (string)mood!));
        }
    }

    // Heroes, sisters and monsters.
    static string Prefix(int who) =>
        (who / 1_000_000) switch
        {
            2 => "vo_f",
            3 => "vo_m",
            _ => "vo_c",
        };
}

/// <param name="Name">The name of the file, without its extension.</param>
readonly record struct VoiceLine(int Who, string Name, string Mood);

using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace VEM.ContentBuilding;

/// <summary>The keys and values of all recipes, with the lines on which an author finds them.</summary>
sealed partial class RecipeWords
{
    const int MostPlaces = 3;

    /// <summary>In these folders, keys are also names that the authors choose, such as that of a pose.</summary>
    static readonly string[] withNamesAsKeys = ["Cutins", "Enemies", "Signs", "Sounds"];

    /// <summary>Keys that no kit knows: those of items that only the server reads, and a place in the posters' logo.</summary>
    static readonly string[] readElsewhere = ["use", "type", "part", "pieces", "lead"];

    readonly List<(string Word, bool IsKey, string Folder, string Place)> words = [];

    public RecipeWords(string contentFolder)
    {
        string recipes = Path.Combine(contentFolder, "Recipes");
        if (!Directory.Exists(recipes))
            return;
        foreach (string file in Directory.GetFiles(recipes, "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            try
            {
                Read(File.ReadAllBytes(file), Path.GetRelativePath(contentFolder, file).Replace('\\', '/'));
            }
            catch (JsonException)
            {
                // The kit that reads the file reports it.
            }
        }
    }

    /// <summary>Finds keys that no kit reads. Without this, a misspelt one would be ignored, and what it says would be missing.</summary>
    public IEnumerable<string> UnreadKeys()
    {
        HashSet<string> known = new(readElsewhere, StringComparer.OrdinalIgnoreCase);
        known.UnionWith(typeof(Kits).Assembly.GetTypes().SelectMany(type => type.GetProperties()).Select(property => property.Name));
        return from word in words
            where word.IsKey && !withNamesAsKeys.Contains(word.Folder) && PlainKey().IsMatch(word.Word) && !known.Contains(word.Word)
            select $"{word.Place}: Nothing reads the key \"{word.Word}\". Perhaps it is misspelt.";
    }

    /// <summary>Returns a problem with the places of the word that it quotes, if a recipe contains it.</summary>
    public string Locate(string problem)
    {
        HashSet<string> quoted = [.. Quoted().Matches(problem).Select(match => Path.GetFileNameWithoutExtension(match.Groups[1].Value))];
        string[] places = [.. words.Where(word => quoted.Contains(word.Word)).Select(word => word.Place).Distinct().Take(MostPlaces + 1)];
        return places.Length is 0 or > MostPlaces ? problem : $"{problem} See {string.Join(", ", places)}.";
    }

    void Read(byte[] text, string file)
    {
        string folder = file.Split('/')[1];
        var reader = new Utf8JsonReader(text, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip });
        int line = 1;
        int counted = 0;
        while (reader.Read())
        {
            if (reader.TokenType is not (JsonTokenType.PropertyName or JsonTokenType.String or JsonTokenType.Number))
                continue;
            int start = (int)reader.TokenStartIndex;
            line += text.AsSpan(counted..start).Count((byte)'\n');
            counted = start;
            string value = reader.TokenType == JsonTokenType.Number ? Encoding.UTF8.GetString(reader.ValueSpan) : reader.GetString()!;
            // A value may be several words, such as a pose and a face.
            foreach (string word in value.Split(' '))
                words.Add((word, reader.TokenType == JsonTokenType.PropertyName, folder, $"{file}({line})"));
        }
    }

    [GeneratedRegex("^[a-z][A-Za-z]*$")]
    private static partial Regex PlainKey();

    [GeneratedRegex("'([^']+)'")]
    private static partial Regex Quoted();
}

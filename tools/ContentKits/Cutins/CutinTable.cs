using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Cutins;

/// <summary><c>content/Recipes/Cutins</c>: poses and faces by name, who takes which, and the animations of each kind of skeleton.</summary>
sealed record CutinTable(
    Dictionary<string, Pose> Poses,
    Dictionary<string, Expression> Faces,
    IReadOnlyList<CutinTable.Row> Cast,
    Dictionary<string, Dictionary<string, Shot>> Skeletons
)
{
    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter() },
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <param name="Acts">A pose and a face for each act, separated by a space.</param>
    public sealed record Row(int Id, int Way, float Tip, Dictionary<Act, string> Acts, bool Transforms = false);

    public static CutinTable Read(string contentFolder) =>
        JsonSerializer.Deserialize<CutinTable>(RecipeFolder.Read(contentFolder, "Cutins"), options)!;

    /// <summary>The character in her second form, in which battles show everybody.</summary>
    public Performer Of(CharacterRecipe who)
    {
        Row row = Cast.FirstOrDefault(row => row.Id == who.Id) ?? throw new InvalidDataException($"{who.Id} has no cut-in poses.");
        Dictionary<Act, T> Named<T>(Dictionary<string, T> all, int word) =>
            row.Acts.ToDictionary(act => act.Key, act => all[act.Value.Split(' ')[word]]);
        return new Performer(who.Evolve(), row.Way, row.Tip, row.Transforms, Named(Poses, 0), Named(Faces, 1));
    }
}

using System.Text.Json.Serialization;
using VEM.ContentBuilding.Cutins;

namespace VEM.ContentBuilding.Entrances;

/// <summary><c>content/Recipes/Entrances</c>: everyday clothes, the animations of both forms, and the movie's cut-ins.</summary>
/// <param name="Gestures">The poses in everyday clothes: a pose and a face of the cut-ins for each act.</param>
sealed record EntranceTable(
    IReadOnlyList<EntranceTable.Outfit> Everyday,
    Dictionary<Act, EntranceTable.Gesture> Gestures,
    Form.Reel First,
    Form.Reel Final,
    IReadOnlyList<FlipBook> FlipBooks
)
{
    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter() },
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <param name="Cut">Top, sleeves, collar, skirt, legs and belt, separated by spaces.</param>
    /// <param name="Colors">The main and the second colour.</param>
    /// <param name="Keeps">The accessories that she also wears with these clothes.</param>
    public sealed record Outfit(int Id, string Cut, string Colors, string[] Keeps);

    public sealed record Gesture(Pose Pose, string Face);

    public static EntranceTable Read(string contentFolder) =>
        JsonSerializer.Deserialize<EntranceTable>(RecipeFolder.Read(contentFolder, "Entrances"), options)!;

    public Form FirstOf(Performer performer, CutinTable cutins)
    {
        Performer plain = performer with
        {
            Who = InEverydayClothes(performer.Who),
            Poses = Gestures.ToDictionary(gesture => gesture.Key, gesture => gesture.Value.Pose),
            Faces = Gestures.ToDictionary(gesture => gesture.Key, gesture => cutins.Faces[gesture.Value.Face]),
        };
        return new Form("m0", plain, First, IsArmed: false);
    }

    public Form FinalOf(Performer performer) => new("m1", performer, Final, IsArmed: true);

    CharacterRecipe InEverydayClothes(CharacterRecipe who)
    {
        Outfit outfit = Everyday.FirstOrDefault(row => row.Id == who.Id)
            ?? throw new InvalidDataException($"{who.Id} has no everyday clothes.");
        if (
            outfit.Cut.Split(' ') is not [var top, var sleeves, var collar, var skirt, var legs, var belt]
            || outfit.Colors.Split(' ') is not [var main, var second]
        )
            throw new InvalidDataException($"The everyday clothes of {who.Id} need six words and two colours.");
        return who with
        {
            Accessories = outfit.Keeps,
            Dress = who.Dress with
            {
                Top = top,
                Sleeves = sleeves,
                Collar = collar,
                Skirt = skirt,
                Legs = legs,
                Belt = belt,
                Cape = "none",
                Main = main,
                Second = second,
                Rich = false,
            },
        };
    }
}

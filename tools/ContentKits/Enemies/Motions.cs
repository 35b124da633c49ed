using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Enemies;

/// <summary>The animations of all enemies, and the recipes that say how groups move in them.</summary>
/// <param name="Recipes">By the name in a group's <c>data-motion</c>, then by animation.</param>
sealed record Motions(Dictionary<string, Motions.Clip> Animations, Dictionary<string, Dictionary<string, Motions.Keys>> Recipes)
{
    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <param name="Like">The animation whose keys are used if a recipe has none for this one.</param>
    /// <param name="Hit">When the blow lands, in seconds.</param>
    /// <param name="Hurts">Whether the eyes wince.</param>
    public sealed record Clip(float Seconds, string? Like, float? Hit, bool Hurts);

    /// <summary>Keys are <c>time:value</c>, the time from 0 to 1 over the animation. Up and counter-clockwise are positive.</summary>
    /// <param name="Times">How often the keys repeat in one animation.</param>
    /// <param name="Appears">Shows a group that is hidden in all animations without this flag.</param>
    public sealed record Keys(string? Turn, string? Move, string? Stretch, int Times = 1, bool Appears = false);

    public static Motions Read(string json) => JsonSerializer.Deserialize<Motions>(json, options)!;

    public bool Hides(Joint joint) => RecipeOf(joint).Values.Any(keys => keys.Appears);

    /// <param name="slotsOf">Returns the slots of a bone.</param>
    public Movement Play(string animation, IEnumerable<Joint> joints, Func<string, IEnumerable<string>> slotsOf)
    {
        Clip clip = Animations[animation];
        var movement = new Movement(clip.Seconds);
        if (clip.Hit is { } hit)
            movement.Raise(hit, "hit");
        foreach (Joint joint in joints)
        {
            Dictionary<string, Keys> recipe = RecipeOf(joint);
            if ((recipe.GetValueOrDefault(animation) ?? recipe.GetValueOrDefault(clip.Like ?? animation)) is not { } keys)
                continue;
            Add(movement, joint, keys);
            foreach (string slot in keys.Appears ? slotsOf(joint.Name) : [])
                movement.Show(slot, (0, slot));
        }
        return movement;
    }

    Dictionary<string, Keys> RecipeOf(Joint joint) =>
        Recipes.GetValueOrDefault(joint.Motion) ?? throw new InvalidDataException($"No motion is named {joint.Motion}.");

    static void Add(Movement movement, Joint joint, Keys keys)
    {
        float side = joint.IsLeft ? -1 : 1;
        if (keys.Turn is not null)
            movement.Turn(joint.Name, [.. Timed(keys.Turn).Select(key => (key.Time, side * key.Values[0]))]);
        if (keys.Move is not null)
            movement.Move(joint.Name, [.. Timed(keys.Move).Select(key => (key.Time, side * key.Values[0], key.Values[1]))]);
        if (keys.Stretch is not null)
            movement.Stretch(joint.Name, [.. Timed(keys.Stretch).Select(key => (key.Time, key.Values[0], key.Values[^1]))]);

        IEnumerable<(float Time, float[] Values)> Timed(string text) =>
            Enumerable
                .Range(0, keys.Times)
                .SelectMany(round =>
                    text.Split(' ')
                        .Skip(round == 0 ? 0 : 1)
                        .Select(key => Numbers.Read(key.Replace(':', ',')))
                        .Select(key => (MathF.Round((round + key[0]) / keys.Times * movement.Duration, 3), key[1..]))
                );
    }
}

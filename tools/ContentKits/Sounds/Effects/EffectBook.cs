namespace VEM.ContentBuilding.Sounds;

/// <summary>All sound effects of <c>Recipes/Sounds/Effects</c>.</summary>
static class EffectBook
{
    static readonly JsonSerializerOptions options = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
    };

    /// <summary>All effects by their cue, such as <c>SE_2003</c>. A key such as <c>SE_0001-0005</c> stands for a series.</summary>
    public static IEnumerable<(string Cue, EffectRecipe Recipe, int Place)> Read(string contentFolder)
    {
        string json = RecipeFolder.Read(contentFolder, "Sounds/Effects");
        foreach ((string key, EffectRecipe recipe) in JsonSerializer.Deserialize<Dictionary<string, EffectRecipe>>(json, options)!)
        {
            int dash = key.IndexOf('-');
            if (dash < 0)
            {
                yield return (key, recipe, 0);
                continue;
            }
            int first = int.Parse(key.AsSpan(dash - 4, 4)),
                last = int.Parse(key.AsSpan(dash + 1));
            for (int number = first; number <= last; number++)
                yield return ($"{key[..(dash - 4)]}{number:D4}", recipe, number - first);
        }
    }
}

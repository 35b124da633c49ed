using System.Text.Json;

namespace VEM.ContentBuilding;

/// <summary>
/// The labels by which the game downloads its assets. Assets for one rating have that rating's label; general
/// pictures without an adult variant have both. The assets that the tutorial needs have labels of their own.
/// </summary>
sealed class Labels
{
    readonly string[] tutorial;

    /// <param name="contentFolder">Its <c>Recipes/Tutorial.json</c> lists the prefixes of the keys that the tutorial needs.</param>
    public Labels(string contentFolder)
    {
        string file = Path.Combine(contentFolder, "Recipes", "Tutorial.json");
        tutorial = File.Exists(file) ? JsonSerializer.Deserialize<string[]>(File.ReadAllBytes(file))! : [];
    }

    public string Fingerprint => string.Join(' ', tutorial);

    /// <param name="keys">The keys of all assets.</param>
    public string[] Of(string key, HashSet<string> keys)
    {
        string[] ratings = Ratings(key, keys);
        bool isTutorial = tutorial.Any(key.StartsWith);
        if (ratings.Length == 0)
            return isTutorial ? ["preload", "tutorial_common"] : ["preload"];
        return [.. ratings.Select(rating => "vem_" + rating), .. isTutorial ? ratings.Select(rating => "tutorial_" + rating) : []];
    }

    /// <returns>The ratings for which an asset is downloaded; empty if it is for all.</returns>
    static string[] Ratings(string key, HashSet<string> keys)
    {
        if (key.Contains("/adult/"))
            return ["r"];
        if (!key.Contains("/general/"))
            return [];
        return keys.Contains(key.Replace("/general/", "/adult/")) ? ["g"] : ["g", "r"];
    }
}

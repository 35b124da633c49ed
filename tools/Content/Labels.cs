using System.Text.Json;

namespace VEM.ContentBuilding;

/// <summary>
/// The labels by which the game downloads its assets. What one rating has for itself bears that rating's label; general
/// pictures without an adult twin serve both. What the tutorial shows bears a second set of labels.
/// </summary>
sealed class Labels
{
    readonly string[] tutorial;

    /// <param name="contentFolder">Its <c>Recipes/Tutorial.json</c> lists how the keys begin that the tutorial needs.</param>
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

    /// <returns>The ratings of an asset that not every player gets; none for the others.</returns>
    static string[] Ratings(string key, HashSet<string> keys)
    {
        if (key.Contains("/adult/"))
            return ["r"];
        if (!key.Contains("/general/"))
            return [];
        return keys.Contains(key.Replace("/general/", "/adult/")) ? ["g"] : ["g", "r"];
    }
}

using System.Text.Json;

namespace VEM.ContentBuilding;

/// <summary>
/// The labels by which the game downloads its assets. What one rating has for itself bears that rating's label; general
/// pictures without an adult twin serve both. What the tutorial shows bears a second set of labels.
/// </summary>
sealed class Labels
{
    readonly HashSet<string> keys;
    readonly string[] tutorial;

    /// <param name="contentFolder">Its <c>Recipes/Tutorial.json</c> lists how the keys begin that the tutorial needs.</param>
    public Labels(string contentFolder, IEnumerable<string> keys)
    {
        this.keys = [.. keys];
        string file = Path.Combine(contentFolder, "Recipes", "Tutorial.json");
        tutorial = File.Exists(file) ? JsonSerializer.Deserialize<string[]>(File.ReadAllBytes(file))! : [];
    }

    public string[] Of(string key)
    {
        string[] ratings = Ratings(key);
        bool isTutorial = tutorial.Any(key.StartsWith);
        return ratings.Length == 0
            ? isTutorial
                ? ["preload", "tutorial_common"]
                : ["preload"]
            : [.. ratings.Select(rating => "vem_" + rating), .. isTutorial ? ratings.Select(rating => "tutorial_" + rating) : []];
    }

    /// <returns>The ratings of an asset that not every player gets; none for the others.</returns>
    string[] Ratings(string key)
    {
        if (key.Contains("/adult/"))
            return ["r"];
        if (!key.Contains("/general/"))
            return [];
        return keys.Contains(key.Replace("/general/", "/adult/")) ? ["g"] : ["g", "r"];
    }
}

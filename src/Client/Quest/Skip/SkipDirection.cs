namespace VEM.Quest;

/// <summary>The short film in which small figures dash through a skipped stage. Its sounds lie on its timeline, so they end with it.</summary>
[FromTemplate]
public sealed class SkipDirection : TimelinePlayer
{
    /// <summary>The place that is seen when that of the stage is unknown.</summary>
    SceneObject scenery = null!;

    SceneObject ground = null!;

    /// <summary>The ground's, from the farthest.</summary>
    Image[] layers = [];

    /// <summary>They run behind the leader.</summary>
    SkipRunner[] friends = [];

    /// <summary>The path of her figure who strikes.</summary>
    public string Leader { get; set; } = "";

    public void PlaySound(string cue) => GameUtility.PlaySe(cue);

    /// <summary>Plays in the stage that is skipped, with friends from the team.</summary>
    public void Show(SkipCast cast)
    {
        if (cast.Ground.Length == layers.Length)
        {
            scenery.SetActive(false);
            ground.SetActive(true);
            foreach (var (layer, picture) in layers.Zip(cast.Ground))
                layer.Sprite = picture;
        }
        if (cast.Team.Count == 0)
            return;
        SkeletonData[] others = [.. cast.Team.Where(member => member.Key != Leader).Select(member => member.Value)];
        foreach (var (place, friend) in friends.Index())
            friend.Show(others.ElementAtOrDefault(place));
    }
}

/// <summary>One who runs through a skipped stage.</summary>
[FromTemplate]
public sealed class SkipRunner : Component
{
    /// <summary>One for each thing that she does.</summary>
    SkeletonGraphic[] figures = [];

    /// <param name="figure">Null for nobody.</param>
    public void Show(SkeletonData? figure)
    {
        Object.SetActive(figure is not null);
        foreach (SkeletonGraphic each in figures)
            each.Data = figure;
    }
}

/// <summary>Where a skip has led, and who was there.</summary>
/// <param name="Ground">The layers of the stage's ground, from the farthest; none when it is unknown.</param>
/// <param name="Team">Small figures by their paths.</param>
public sealed record SkipCast(Sprite[] Ground, IReadOnlyDictionary<string, SkeletonData> Team)
{
    /// <summary>The leader, who may be of the team too, and two friends.</summary>
    const int Most = 3;

    static readonly string[] layers = ["Far", "Middle", "Floor"];

    /// <param name="owner">Keeps the pictures until it ends.</param>
    public static async Task<SkipCast> Load(BattleSkipResultEntity result, CancellationToken owner)
    {
        string folder = $"Assets/AssetBundles/Battle/BG{GameManager.Instance.QualityFolderName}/{result.bg_id}";
        Task<Sprite?[]> ground = LoadAll<Sprite>(result.bg_id.Length == 0 ? [] : layers.Select(layer => $"{folder}/{layer}.png"), owner);
        string[] members =
        [
            .. result
                .unit_illust_id_list.Where(id => id > 0)
                .Distinct()
                .Take(Most)
                .Select(LoadCharacterSkeleton.GetSDCharacterSkeletonPath),
        ];
        SkeletonData?[] figures = await LoadAll<SkeletonData>(members, owner);
        return new SkipCast(
            [.. (await ground).OfType<Sprite>()],
            members.Zip(figures).Where(member => member.Second is not null).ToDictionary(member => member.First, member => member.Second!)
        );
    }

    static Task<T?[]> LoadAll<T>(IEnumerable<string> paths, CancellationToken owner)
        where T : class => Task.WhenAll(paths.Select(path => AssetWrapper<T>.Hold(path, owner)));
}

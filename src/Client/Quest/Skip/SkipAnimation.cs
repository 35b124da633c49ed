namespace VEM.Quest;

/// <summary>
/// The short animation in which small figures run through the skipped stage. Its timeline plays the sounds, so they end with it.
/// </summary>
[FromTemplate]
public sealed class SkipAnimation : TimelinePlayer
{
    /// <summary>The scenery that is shown if the stage's own is unknown.</summary>
    SceneObject scenery = null!;

    SceneObject ground = null!;

    /// <summary>The pictures of the ground, from the farthest layer to the nearest.</summary>
    Image[] layers = [];

    /// <summary>The figures that run behind the leader.</summary>
    SkipRunner[] friends = [];

    /// <summary>The path of the leader's figure. The leader is the one who strikes.</summary>
    public string Leader { get; set; } = "";

    public void PlaySound(string cue) => GameUtility.PlaySe(cue);

    /// <summary>
    /// Shows the scenery of the skipped stage, and members of the player's team as the figures that run behind the animation's leader.
    /// </summary>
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

/// <summary>A figure that runs through the skipped stage.</summary>
[FromTemplate]
public sealed class SkipRunner : Component
{
    /// <summary>One object for each action of the figure. All of them show the same figure.</summary>
    SkeletonGraphic[] figures = [];

    /// <param name="figure">The figure to show; null hides the runner.</param>
    public void Show(SkeletonData? figure)
    {
        Object.SetActive(figure is not null);
        foreach (SkeletonGraphic each in figures)
            each.Data = figure;
    }
}

/// <summary>The scenery of the skipped stage, and the members of the team for the animation.</summary>
/// <param name="Ground">The layers of the stage's scenery, from the farthest to the nearest; empty if it is unknown.</param>
/// <param name="Team">The small figures of the members, by their paths.</param>
public sealed record SkipCast(Sprite[] Ground, IReadOnlyDictionary<string, SkeletonData> Team)
{
    /// <summary>
    /// The most members to load: two run behind the animation's leader, and one more is needed in case the leader is a member of the team.
    /// </summary>
    const int Most = 3;

    static readonly string[] layers = ["Far", "Middle", "Floor"];

    /// <param name="owner">Keeps the pictures loaded until it is cancelled.</param>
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

namespace VEM.Quest;

/// <summary>The background of a part of the quest scene: the usual one of its type, or a picture of its own.</summary>
public sealed record QuestScenery(BackGroundType Type, string? Path = null)
{
    public static QuestScenery Usual => new(BackGroundType.Quest);

    public static QuestScenery Tower =>
        Usual with
        {
            Path = $"Assets/AssetBundles/Sprites/Bg/OutGame{GameManager.Instance.QualityFolderName}/bg_finistower_2.png",
        };

    public static QuestScenery Of(BackGroundType type) => type == BackGroundType.None ? Usual : new(type);

    public static QuestScenery Of(EventDataModel? played) =>
        played switch
        {
            { EventType: QuestEventType.ExtraFinis } => Tower,
            { BgId.Length: > 0 } => Usual with { Path = played.GetBgPath() },
            _ => Usual,
        };

    public Task Show()
    {
        BackGroundController.SetBackGroundType(Type);
        return Path is null ? BackGroundController.UpdateBackGround(Type) : BackGroundController.UpdateBackGround_FullPath(Path);
    }
}

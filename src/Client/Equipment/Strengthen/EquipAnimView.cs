namespace VEM.Equipment;

/// <summary>An animation of the smithy: a timeline that waits to be started, perhaps with the piece, and with stars or words for a count.</summary>
[FromTemplate]
public sealed class EquipAnimView : Component
{
    const string Folder = "Assets/Prefabs/View/Equip/Strengthen/";

    public const string Gauge = Folder + "GaugeEffect.prefab";
    public const string LevelUp = Folder + "LvUpEffect.prefab";
    public const string LimitBreak = Folder + "EquipLimitReleaseCanvas.prefab";
    public const string Awakening = Folder + "EquipAwakeningCanvas.prefab";
    public const string Resonance = Folder + "EquipResonanceCanvas.prefab";

    TimelinePlayer timelinePlayer = null!;

    [FromTemplate(Optional = true)]
    List<SpriteView> equipIcons = [];

    [FromTemplate(Optional = true)]
    List<SceneObject> stars = [];

    [FromTemplate(Optional = true)]
    VEMTextLabel? levelText;

    /// <summary>Whether the stars below the count shine too; otherwise each count has one of its own.</summary>
    public bool LightsAll { get; set; }

    public Task Play(string iconPath, int count)
    {
        foreach (var (index, star) in stars.Index())
            star.SetActive(LightsAll ? index < count : index + 1 == count);
        levelText?.SetText($"LV{count}");
        timelinePlayer.Object.SetActive(true);
        // The status window holds this picture, so it is there at once.
        foreach (SpriteView icon in equipIcons)
            icon.UpdateRender(iconPath).Forget();
        return timelinePlayer.PlayToEnd();
    }
}

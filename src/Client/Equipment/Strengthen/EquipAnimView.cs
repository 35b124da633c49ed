namespace VEM.Equipment;

/// <summary>
/// An animation of the smithy, which starts when <see cref="Play"/> is called. It can contain the picture of the equipment, and show a
/// number as stars or as text.
/// </summary>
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

    /// <summary>Whether <see cref="Play"/> shows all stars up to its count, and not only the last of them.</summary>
    public bool LightsAll { get; set; }

    public Task Play(string iconPath, int count)
    {
        foreach (var (index, star) in stars.Index())
            star.SetActive(LightsAll ? index < count : index + 1 == count);
        levelText?.SetText($"LV{count}");
        timelinePlayer.Object.SetActive(true);
        // Don't wait for the picture: the status window shows the same one, so it is already loaded.
        foreach (SpriteView icon in equipIcons)
            icon.UpdateRender(iconPath).Forget();
        return timelinePlayer.PlayToEnd();
    }
}

namespace VEM.Battle;

/// <summary>The background of a wave.</summary>
public sealed class ZORBattleBg : BattleView
{
    Template? bgAsset;
    SceneObject? bgObject;

    static string KeyOf(string name) => $"Assets/AssetBundles/Battle/BG/Prefab{GameManager.Instance.QualityFolderName}/{name}.prefab";

    protected internal override async Task Prepare()
    {
        await Assets.LoadAll<Template>(SetUp.wave_list.Select(wave => KeyOf(wave.bg_id)));
        Initialize(SetUp.wave_list[0].bg_id);
    }

    /// <summary>Shows a background. If it is missing, the previous one stays.</summary>
    public void Initialize(string name)
    {
        if (Assets.Get<Template>(KeyOf(name)) is not { } ground || ground == bgAsset)
            return;
        bgObject?.DestroyNow();
        (bgAsset, bgObject) = (ground, ground.Instantiate(Object));
    }
}

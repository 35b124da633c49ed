namespace VEM.Battle;

/// <summary>The ground on which a wave is fought.</summary>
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

    /// <summary>A ground that is not there leaves the one before.</summary>
    public void Initialize(string name)
    {
        if (Assets.Get<Template>(KeyOf(name)) is not { } ground || ground == bgAsset)
            return;
        bgObject?.DestroyNow();
        (bgAsset, bgObject) = (ground, ground.Instantiate(Object));
    }
}

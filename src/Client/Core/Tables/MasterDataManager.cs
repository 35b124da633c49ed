namespace VEM.Core;

/// <summary>The few tables that are built into the client. All other game data comes from the server.</summary>
public sealed class MasterDataManager : SingletonComponent<MasterDataManager>
{
    public Dictionary<int, EffectData> EffectData { get; set; } = [];
    public Dictionary<int, ExEffectData> ExEffectData { get; set; } = [];

    /// <summary>
    /// The effects of unison attacks. The key is the attribute for the player's side, and the attribute + 6 for the enemy's.
    /// </summary>
    public Dictionary<int, EffectData> UnisonEffectData { get; set; } = [];

    /// <summary>The sounds that are played by id, such as those of buttons.</summary>
    public Dictionary<int, SeData> SeData { get; set; } = [];

    /// <summary>Empty: there is no table for it yet.</summary>
    public Dictionary<int, EffectData> DamageEffectData { get; set; } = [];

    protected override void Start()
    {
        EffectData = LocalDataConverter.Load<EffectData>("Test/Csv/EffectMasterData", effect => effect.EffectId);
        ExEffectData = LocalDataConverter.Load<ExEffectData>("Test/Csv/ExEffectMasterData", effects => effects.UnitId);
        UnisonEffectData = LocalDataConverter.Load<EffectData>("Test/Csv/UnisonEffectMasterData", effect => effect.EffectId);
        SeData = LocalDataConverter.Load<SeData>("Test/Csv/SeMasterData", sound => sound.Id);
    }
}

namespace VEM.Core;

/// <summary>The few tables that travel with the client; all other game data comes from the server.</summary>
public sealed class MasterDataManager : SingletonComponent<MasterDataManager>
{
    public Dictionary<int, EffectData> EffectData { get; set; } = [];
    public Dictionary<int, ExEffectData> ExEffectData { get; set; } = [];

    /// <summary>By attribute type for the player's side, and by attribute type + 6 for the enemy's.</summary>
    public Dictionary<int, EffectData> UnisonEffectData { get; set; } = [];

    /// <summary>The sounds that are called by number, as buttons do.</summary>
    public Dictionary<int, SeData> SeData { get; set; } = [];

    /// <summary>No table fills it so far.</summary>
    public Dictionary<int, EffectData> DamageEffectData { get; set; } = [];

    protected override void Start()
    {
        EffectData = LocalDataConverter.Load<EffectData>("Test/Csv/EffectMasterData", effect => effect.EffectId);
        ExEffectData = LocalDataConverter.Load<ExEffectData>("Test/Csv/ExEffectMasterData", effects => effects.UnitId);
        UnisonEffectData = LocalDataConverter.Load<EffectData>("Test/Csv/UnisonEffectMasterData", effect => effect.EffectId);
        SeData = LocalDataConverter.Load<SeData>("Test/Csv/SeMasterData", sound => sound.Id);
    }
}

namespace VEM.Core;

/// <summary>The few tables that travel with the client; all other game data comes from the server.</summary>
public sealed class MasterDataManager : SingletonComponent<MasterDataManager>
{
    public Dictionary<int, EffectData> EffectData { get; set; } = [];
    public Dictionary<int, ExEffectData> ExEffectData { get; set; } = [];

    /// <summary>By attribute type for the player's side, and by attribute type + 6 for the enemy's.</summary>
    public Dictionary<int, EffectData> UnisonEffectData { get; set; } = [];
    public Dictionary<int, SeData> SeData { get; set; } = [];
}

namespace VEM.Equipment;

/// <summary>A piece of equipment as the client holds it.</summary>
public sealed class EquipDataModel : IDisposable
{
    public int Id { get; private set; }
    public int Part { get; private set; }
    public int Type { get; private set; }
    public int Lv { get; private set; }
    public int Rarity { get; private set; }
    public string Name { get; private set; } = "";
    public string IllustId { get; private set; } = "";

    /// <summary>Takes what a reward says of it.</summary>
    public void InjectData(DetailEquipDataEntity entity, int id, int rarity, string name, string illustId) =>
        (Id, Part, Type, Lv, Rarity, Name, IllustId) = (id, entity.equip_part, entity.equip_type, entity.lv, rarity, name, illustId);

    public void Dispose() { }
}

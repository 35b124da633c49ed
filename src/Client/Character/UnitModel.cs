namespace VEM.Character;

/// <summary>A character as screens show it.</summary>
public sealed class UnitModel : IDisposable
{
    int id;
    string name = "";
    int rarity;
    int attribute;
    int role;

    public PictureModel Picture { get; } = new();

    public int GetIdValue() => id;

    public string GetNameValue() => name;

    public int GetRarityValue() => rarity;

    public int GetAttributeValue() => attribute;

    public int GetRoleValue() => role;

    public UnitModel SetIdValue(int value)
    {
        id = value;
        return this;
    }

    public UnitModel SetNameValue(string value)
    {
        name = value;
        return this;
    }

    public UnitModel SetRarityValue(int value)
    {
        rarity = value;
        return this;
    }

    public UnitModel SetAttributeValue(int value)
    {
        attribute = value;
        return this;
    }

    public UnitModel SetRoleValue(int value)
    {
        role = value;
        return this;
    }

    public void Dispose() => Picture.Dispose();
}

namespace VEM.Server;

/// <summary>How a pack gives its contents. The numbers are the protocol's <c>distribution_type</c>.</summary>
public enum PackKind
{
    All = 1,
    Draw = 2,
    ChooseCharacter = 3,
    ChooseEquipment = 4,
    ChooseItem = 5,
}

/// <param name="Rarity">The stars shown above the group, in a draw and in a choice of characters.</param>
/// <param name="Percent">The chance of the group in a draw; all its contents are equally likely.</param>
public sealed record PackGroup(Reward[] Contents, int Rarity = 0, int Percent = 0);

/// <summary>An item that can be opened for other items.</summary>
/// <param name="Cost">How many of the item it takes to open it once.</param>
public sealed record Pack([KeyOf(typeof(ItemTable))] int Id, PackKind Kind, PackGroup[] Groups, int Cost = 1)
{
    public bool IsChoice => Kind is not (PackKind.All or PackKind.Draw);

    public IEnumerable<Reward> Contents() => Groups.SelectMany(group => group.Contents);
}

/// <summary>All packs, from <c>content/World/Packs</c>. Every item whose use is "box" has a row there.</summary>
public static class PackTable
{
    static readonly IReadOnlyDictionary<int, Pack> packs = Tables.ReadRows("World/Packs", (Pack pack) => pack.Id);

    public static Pack? Find(int id) => packs.GetValueOrDefault(id);
}

namespace VEM.Server;

sealed class ItemHolding : Holding
{
    public override Description? Describe(Reward reward) =>
        ItemTable.Find(reward.Id) is { } item
            ? new Description(reward, item.Name, TextOf(item), item.Illust, item.Rarity) { ItemClass = item.Class }
            : null;

    /// <summary>Returns the item's text. That of a gift also has the first names of all characters who accept it.</summary>
    static string TextOf(Item item)
    {
        if (item.Use != ItemUse.Present)
            return item.Text;
        var names = CharacterTable.All.Where(who => who.Gifts.Contains(item.Id)).Select(who => who.Name.Split(' ')[^1]);
        return $"{item.Text}\n贈れる仲間：{string.Join('、', names)}";
    }

    public override int Held(Call call, int id) => call.Player.Get<ItemBook>().Count(id, call.Now);

    public override int Room(Call call, int id) => ItemTable.Get(id).Limit - Held(call, id);

    public override void Add(Call call, Reward reward)
    {
        if (ItemTable.Get(reward.Id).Period is { } period)
            reward = reward with { Until = call.EndOf(call.RunOf(period).Last) };
        call.Player.Get<ItemBook>().Add(reward, call.Now);
        call.Did(DeedKind.ItemGained, reward.Id, reward.Count);
    }

    public override IReadOnlyList<Reward> Take(Call call, Reward price)
    {
        List<Reward> taken = call.Player.Get<ItemBook>().Take(price.Id, price.Count, call.Now);
        call.Did(DeedKind.ItemSpent, price.Id, price.Count);
        return taken;
    }
}

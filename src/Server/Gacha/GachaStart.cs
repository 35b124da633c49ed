namespace VEM.Server;

/// <summary>Gives the seasoned start a gacha history that fits its characters.</summary>
sealed class GachaStart : IStartPart
{
    const int Standard = 1;

    /// <summary>It runs after all parts that give characters.</summary>
    public int Order => int.MaxValue - 1;

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        int[] companions = [.. call.Player.Get<CharacterBook>().Characters.Select(each => each.Id)];
        Remember(daysAgo: 3, [.. Enumerable.Range(0, GachaOdds.FullDraw).Select(i => companions[i % companions.Length])]);
        Remember(daysAgo: 1, [companions[^1]]);

        void Remember(int daysAgo, int[] characters)
        {
            Gacha gacha = GachaTable.Find(Standard)!;
            GachaTrade trade = gacha.Trades.Last(each => each.Count == characters.Length);
            call.Player.Get<GachaHistoryBook>().Add(new(call.Now.DateTime.AddDays(-daysAgo), gacha.Name, trade.Name, characters));
        }
    }
}

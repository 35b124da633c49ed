namespace VEM.Server;

/// <summary>The presents and items of a new account: <c>Items.json</c> in the start's folder.</summary>
sealed class ItemStart : IStartPart
{
    /// <param name="Days">For how many days it can be received, today included; 0 for no limit.</param>
    sealed record Gift(Reward Reward, string Text, int Days = 0);

    sealed record StartTable(Reward[] Things, Gift[] Presents);

    static readonly Dictionary<Start, StartTable> shares = Enum.GetValues<Start>()
        .ToDictionary(start => start, start => Tables.Read<StartTable>($"World/Starts/{start}/Items"));

    public void Prepare(Call call, Start start)
    {
        call.Grant(shares[start].Things);
        foreach (Gift gift in shares[start].Presents)
            call.SendPresent(gift.Reward, gift.Text, gift.Days > 0 ? call.AfterDays(gift.Days) : null);
    }
}

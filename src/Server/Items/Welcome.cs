namespace VEM.Server;

/// <summary>What waits for a new account in its box and its warehouse: <c>Items.json</c> in the start's folder.</summary>
sealed class Welcome : IStartPart
{
    /// <param name="Days">It can be received on so many days, today included; 0 for ever.</param>
    sealed record Gift(Reward Reward, string Text, int Days = 0);

    sealed record Share(Reward[] Things, Gift[] Presents);

    static readonly Dictionary<Start, Share> shares = Enum.GetValues<Start>()
        .ToDictionary(start => start, start => Tables.Read<Share>($"World/Starts/{start}/Items"));

    public void Prepare(Call call, Start start)
    {
        call.Grant(shares[start].Things);
        foreach (Gift gift in shares[start].Presents)
            call.SendPresent(gift.Reward, gift.Text, gift.Days > 0 ? call.AfterDays(gift.Days) : null);
    }
}

namespace VEM.Server;

/// <summary>
/// Gives a player with <see cref="Start.Seasoned"/> enough items to empty the first box of the main quest's box gachas, both the current
/// and the previous one.
/// </summary>
sealed class BoxStart : IStartPart
{
    const int Pulls = 55;

    public void Prepare(Call call, Start start)
    {
        if (start == Start.Seasoned)
            call.WithoutDeeds().Grant(MainQuestBoxes.All.Select(box => Reward.Item(box.Items[0], Pulls * BoxTable.Values.Price)));
    }
}

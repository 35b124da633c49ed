namespace VEM.Server;

/// <summary>Sends the unclaimed rewards of a season pass that has ended.</summary>
sealed class EndedSeasonPasses : IRunEnd
{
    public void Settle(Call call)
    {
        var book = call.Player.Get<SeasonPassBook>();
        foreach (Pass pass in PassTable.Values)
        {
            // Its points have expired with it, but are still in the item list.
            Reward? points = call.Player.Get<ItemBook>().Lots.FindLast(lot => lot.Id == pass.Point && lot.Until!.Value.HasPassed(call.Now));
            if (points is not { Until: { } end })
                continue;
            var standing = new PassStanding(call.At(end.AddMinutes(-1)), pass);
            int run = standing.Run.Number;
            // A later run has replaced its receipts, so it was settled then.
            int[] kept = [.. book.Steps.Latest(pass.Id).Select(each => each.Number)];
            if (kept.Any(number => number > run) && !kept.Contains(run))
                continue;
            foreach (Reward reward in Reward.Sum(standing.Take(need: 0)))
                call.SendPresent(reward, RunEnds.Unclaimed(pass.Name));
        }
    }
}

using VEM.Network.Domain;

namespace VEM.Server;

/// <param name="Id">Each new present gets a higher one.</param>
/// <param name="Text">Why the player gets it.</param>
/// <param name="End">When it expires; null for one that doesn't.</param>
public sealed record Present(int Id, Reward Reward, string Text, DateTimeOffset Sent, DateTimeOffset? End)
{
    public bool HasEnded(DateTimeOffset now) => End?.HasPassed(now) == true;

    /// <summary>Whether the two presents differ only in their counts, so that they can be merged.</summary>
    internal bool IsLike(Present other) =>
        (Text, End, Reward with { Count = 0 }) == (other.Text, other.End, other.Reward with { Count = 0 })
        && (long)Reward.Count + other.Reward.Count <= int.MaxValue;
}

public sealed record ReceivedPresent(Present Present, DateTimeOffset When);

public static class PresentSending
{
    /// <param name="end">When it expires. A present never outlasts the item in it.</param>
    public static void SendPresent(this Call call, Reward reward, string text, DateTimeOffset? end = null)
    {
        var box = call.Player.Get<PresentBook>();
        var present = new Present(++box.LastId, reward, text, call.Now, new[] { end, reward.Until }.Min());
        // When the box is full, equal presents are merged; otherwise every request would carry an ever longer list.
        if (box.Waiting.Count >= PresentBook.Capacity && box.Waiting.Where(present.IsLike).MinBy(each => each.Reward.Count) is { } smallest)
        {
            box.Waiting.Remove(smallest);
            present = present with { Reward = reward with { Count = reward.Count + smallest.Reward.Count } };
        }
        box.Waiting.Add(present);
    }

    /// <summary>Gives the player a present and moves it to the history. When there is room for a part of it, the rest waits.</summary>
    /// <returns>Null when there is no room for it.</returns>
    internal static Granted? ReceivePresent(this Call call, Present present)
    {
        Reward portion = call.Portion(present.Reward);
        if (!call.Fits(portion))
            return null;
        var box = call.Player.Get<PresentBook>();
        box.Waiting.Remove(present);
        if (present.Reward.Count - portion.Count is > 0 and var rest)
            box.Waiting.Add(present with { Reward = present.Reward with { Count = rest } });
        var received = new ReceivedPresent(present with { Reward = portion }, call.Now);
        box.History = [.. box.History.Append(received).TakeLast(PresentBook.HistoryLength)];
        return call.Grant(portion).Rows[0];
    }
}

/// <summary>The number on the home screen's present box.</summary>
sealed class PresentBadge : IHomePart
{
    /// <summary>It runs after all parts that may send a present.</summary>
    public int Order => int.MaxValue;

    public void Fill(Call call, HomeDataResultEntity home)
    {
        var box = call.Player.Get<PresentBook>();
        box.Sort(call.Now);
        int count = box.Waiting.Count;
        home.button_data.present = new HomeButtonEntity { is_batch = (count > 0).AsFlag(), batch_count = count };
    }
}

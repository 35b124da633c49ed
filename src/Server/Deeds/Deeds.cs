namespace VEM.Server;

/// <param name="Subject">The object of the action, such as an item or a stage; 0 for none.</param>
public sealed record Deed(DeedKind Kind, int Subject, long Amount);

/// <summary>A feature that reacts to what players do in other features. It is called in the same request.</summary>
public interface IDeedListener : IFeature
{
    void Hear(Call call, Deed deed);
}

public static class Deeds
{
    /// <summary>Reports an action of the player. The caller doesn't need to know who listens.</summary>
    public static void Did(this Call call, DeedKind kind, int subject = 0, long amount = 1)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(amount);
        if (amount == 0 || call.IgnoresDeeds)
            return;
        var deed = new Deed(kind, subject, amount);
        call.Player.Get<DeedBook>().Add(deed);
        foreach (IDeedListener listener in call.World.Features.All<IDeedListener>())
            listener.Hear(call, deed);
    }
}

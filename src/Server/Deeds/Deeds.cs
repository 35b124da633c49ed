namespace VEM.Server;

/// <param name="Subject">What it was done to or with, such as an item or a stage; 0 for nothing in particular.</param>
public sealed record Deed(DeedKind Kind, int Subject, long Amount);

/// <summary>A feature that cares for what players do elsewhere. It hears of a deed inside the request that does it.</summary>
public interface IDeedListener : IFeature
{
    void Hear(Call call, Deed deed);
}

public static class Deeds
{
    /// <summary>Says what the player has done. Who listens is no business of the feature that says it.</summary>
    public static void Did(this Call call, DeedKind kind, int subject = 0, long amount = 1)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(amount);
        if (amount == 0 || call.IsQuiet)
            return;
        var deed = new Deed(kind, subject, amount);
        call.Player.Get<DeedBook>().Add(deed);
        foreach (IDeedListener listener in call.World.Features.All<IDeedListener>())
            listener.Hear(call, deed);
    }
}

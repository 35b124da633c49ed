namespace VEM.Server;

/// <summary>The two kinds of new accounts.</summary>
public enum Start
{
    /// <summary>Rank 1 and few items: the normal start for players.</summary>
    New,

    /// <summary>A prepared account that shows every state of the game, for tests and for trying things out.</summary>
    Seasoned,
}

/// <summary>A feature's part of setting up a new account. The player's profile and possessions are already set.</summary>
public interface IStartPart : IFeature
{
    /// <summary>Parts with a higher order run later, for example when they build on what other parts set up.</summary>
    int Order => 0;

    void Prepare(Call call, Start start);
}

static class Starts
{
    /// <summary>Creates an account for a platform user, set up as the server's options say.</summary>
    public static Player NewAccount(this Call call, long platformId)
    {
        Start start = call.World.Options.Start;
        var owner = new Call(call.World, call.World.Accounts.Add(platformId), call.Now) { IgnoresDeeds = true };
        Outfit.Give(owner, start);
        foreach (IStartPart part in call.World.Features.All<IStartPart>().OrderBy(part => part.Order))
            part.Prepare(owner, start);
        return owner.Player;
    }
}

namespace VEM.Server;

/// <summary>What an account begins with.</summary>
public enum Start
{
    /// <summary>Rank 1 and few things: what players get.</summary>
    New,

    /// <summary>A prepared account on which every state can be seen: for tests, and for looking round.</summary>
    Seasoned,
}

/// <summary>A feature's share of a new account. The player's rank and things are there already.</summary>
public interface IStartPart : IFeature
{
    /// <summary>Parts with a higher one are asked later; for those that build on another's share.</summary>
    int Order => 0;

    void Prepare(Call call, Start start);
}

static class Starts
{
    /// <summary>Makes an account for a person of the platform, with all that the server's start gives.</summary>
    public static Player NewAccount(this Call call, long platformId)
    {
        Start start = call.World.Options.Start;
        var owner = new Call(call.World, call.World.Accounts.Add(platformId), call.Now) { IsQuiet = true };
        Outfit.Give(owner, start);
        foreach (IStartPart part in call.World.Features.All<IStartPart>().OrderBy(part => part.Order))
            part.Prepare(owner, start);
        return owner.Player;
    }
}

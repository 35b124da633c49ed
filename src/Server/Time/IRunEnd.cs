namespace VEM.Server;

/// <summary>A feature that can still owe players something when a run of it ends, such as rewards that were reached but not received.</summary>
interface IRunEnd : IFeature
{
    /// <summary>Parts with a higher order run later.</summary>
    int Order => 0;

    /// <summary>
    /// Gives the player what ended runs owe. Called on every day of play, before a new run replaces what was saved in the last one, so it
    /// must remember what it has paid.
    /// </summary>
    void Settle(Call call);
}

namespace VEM.Engine;

/// <summary>Moves values of an object while a clip plays, and gives them back as they were when the clip is stopped.</summary>
public abstract class TrackBase : ClipPart
{
    bool isAway;

    /// <summary>What it moves: its own object, unless it came with an animator's controller.</summary>
    internal SceneObject Target
    {
        get => field ?? Object;
        set;
    }

    internal void Apply(float time)
    {
        if (!isAway)
            Remember();
        isAway = true;
        Move(time - Delay);
    }

    internal void Rest()
    {
        if (!isAway)
            return;
        isAway = false;
        Restore();
    }

    private protected abstract void Remember();

    private protected abstract void Move(float time);

    private protected abstract void Restore();
}

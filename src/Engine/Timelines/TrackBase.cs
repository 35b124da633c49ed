namespace VEM.Engine;

/// <summary>Animates properties of an object while a clip is played, and resets them when the clip is stopped.</summary>
public abstract class TrackBase : ClipPart
{
    bool isAway;

    /// <summary>The animated object: its own, unless the track comes from an animator's controller.</summary>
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

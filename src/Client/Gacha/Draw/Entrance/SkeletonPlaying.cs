namespace VEM.Gacha;

static class SkeletonPlaying
{
    /// <summary>Starts an animation on a new skeleton, so that no event handlers of the previous animation are left.</summary>
    /// <returns>Null if the skeleton or the animation is missing.</returns>
    public static TrackEntry? Restart(this SkeletonGraphic figure, string animation, bool loop = false)
    {
        figure.Initialise(overwrite: true);
        if (figure.Data?.FindAnimation(animation) is null)
            return null;
        TrackEntry entry = figure.State!.SetAnimation(0, animation, loop);
        figure.Update(0);
        return entry;
    }

    /// <summary>Calls a function when an animation has ended, or immediately if there is no animation.</summary>
    public static void Then(this TrackEntry? entry, Action next)
    {
        if (entry is null)
            next();
        else
            entry.Complete += _ => next();
    }
}

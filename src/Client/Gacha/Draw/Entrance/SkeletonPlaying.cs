namespace VEM.Gacha;

static class SkeletonPlaying
{
    /// <summary>Begins an animation on a fresh skeleton, so that nobody listens to the one before.</summary>
    /// <returns>Null where the figure or the animation is missing.</returns>
    public static TrackEntry? Restart(this SkeletonGraphic figure, string animation, bool loop = false)
    {
        figure.Initialise(overwrite: true);
        if (figure.Data?.FindAnimation(animation) is null)
            return null;
        TrackEntry entry = figure.State!.SetAnimation(0, animation, loop);
        figure.Update(0);
        return entry;
    }

    /// <summary>Goes on when an animation is over, and at once where there is none.</summary>
    public static void Then(this TrackEntry? entry, Action next)
    {
        if (entry is null)
            next();
        else
            entry.Complete += _ => next();
    }
}

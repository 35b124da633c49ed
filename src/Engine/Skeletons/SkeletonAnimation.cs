using System.Collections.Immutable;

namespace VEM.Engine;

/// <summary>A named animation of a skeleton.</summary>
public sealed class SkeletonAnimation
{
    readonly Timeline[] timelines;

    internal SkeletonAnimation(string name, float duration, Timeline[] timelines, ImmutableArray<SkeletonEvent> events)
    {
        Name = name;
        Duration = duration;
        Events = events;
        this.timelines = timelines;
    }

    public string Name { get; }

    /// <summary>The length in seconds; 0 for a single pose.</summary>
    public float Duration { get; }

    /// <summary>Ordered by time.</summary>
    public ImmutableArray<SkeletonEvent> Events { get; }

    internal void Apply(SkeletonPose pose, float time)
    {
        foreach (Timeline timeline in timelines)
            timeline.Apply(pose, time);
    }
}

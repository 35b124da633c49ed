using System.Collections.Immutable;

namespace VEM.Engine;

/// <summary>A named movement of a skeleton.</summary>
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

    /// <summary>In seconds; 0 for an animation that is one pose.</summary>
    public float Duration { get; }

    /// <summary>In the order of their times.</summary>
    public ImmutableArray<SkeletonEvent> Events { get; }

    internal void Apply(SkeletonPose pose, float time)
    {
        foreach (Timeline timeline in timelines)
            timeline.Apply(pose, time);
    }
}

namespace VEM.Core;

/// <summary>An animation that keeps in step with others of its group.</summary>
public interface IAnimationSync
{
    bool IsAnimation { get; }
    int CurrentAnimationIndex { get; }
    int MaxAnimationCount { get; }
    void StartAnimation(int index);
}

/// <summary>Lets animations that began at different times run in step: a new one joins when a running one begins its next round.</summary>
public sealed class AnimationSyncController : Component
{
    public enum Group
    {
        InGame = 0,
        OutGame = 1,
    }

    public enum AnimationGroup
    {
        EXGauge = 0,
    }

    readonly Dictionary<(Group, AnimationGroup), List<IAnimationSync>> animations = [];
    readonly Dictionary<AnimationGroup, List<IAnimationSync>> reserveList = [];

    public void Add(Group group, AnimationGroup animationGroup, IAnimationSync member) => GetList(group, animationGroup).Add(member);

    public void Remove(Group group, AnimationGroup animationGroup, IAnimationSync member) => GetList(group, animationGroup).Remove(member);

    public List<IAnimationSync> GetList(Group group, AnimationGroup animationGroup)
    {
        if (!animations.TryGetValue((group, animationGroup), out List<IAnimationSync>? members))
            animations[(group, animationGroup)] = members = [];
        return members;
    }

    /// <summary>
    /// Starts an animation: immediately if no other animation of the group is running, otherwise when the others begin their next round.
    /// </summary>
    public void StartAnimation(Group group, AnimationGroup animationGroup, IAnimationSync member)
    {
        if (!reserveList.TryGetValue(animationGroup, out List<IAnimationSync>? reserved))
            reserveList[animationGroup] = reserved = [];
        reserved.Add(member);
    }

    /// <summary>An animation of the group must call this at the end of each round.</summary>
    public void OnEndedAnimation(Group group, AnimationGroup animationGroup, IAnimationSync member)
    {
        int next = member.CurrentAnimationIndex + 1;
        if (next >= member.MaxAnimationCount)
            next = 0;
        member.StartAnimation(next);
        StartReserved(animationGroup, next);
    }

    protected override void Update()
    {
        foreach (var (animationGroup, reserved) in reserveList)
        {
            if (reserved.Count > 0 && !GetList(Group.InGame, animationGroup).Exists(member => member.IsAnimation))
                StartReserved(animationGroup, 0);
        }
    }

    void StartReserved(AnimationGroup animationGroup, int index)
    {
        if (!reserveList.TryGetValue(animationGroup, out List<IAnimationSync>? reserved) || reserved.Count == 0)
            return;
        IAnimationSync[] members = [.. reserved];
        reserved.Clear();
        foreach (IAnimationSync member in members)
            member.StartAnimation(index);
    }

    public void Clear(Group group, AnimationGroup animationGroup) => GetList(group, animationGroup).Clear();

    public void Clear(Group group)
    {
        foreach (AnimationGroup animationGroup in Enum.GetValues<AnimationGroup>())
            animations.Remove((group, animationGroup));
    }

    public void ClearAll() => animations.Clear();

    public void ClearReserveList() => reserveList.Clear();
}

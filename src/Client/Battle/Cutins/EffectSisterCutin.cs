using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The cut-in of a sister, who appears at the side. Its clips are named after the kinds of skills.</summary>
[FromTemplate]
public sealed class EffectSisterCutin : Cutin
{
    SkeletonGraphic sisterSkeleton = null!;

    SisterSkillType kind = SisterSkillType.Support;

    /// <param name="type">The kind of skill. A kind without its own clip uses the clip of the previous cut-in.</param>
    public Task PlayCutin(SkeletonData? sister, SisterSkillType type)
    {
        if (type is >= SisterSkillType.Attack and <= SisterSkillType.Heal)
            kind = type;
        sisterSkeleton.Data = sister;
        sisterSkeleton.Skeleton?.SetSkin(
            kind switch
            {
                SisterSkillType.Attack or SisterSkillType.Speed => "face1",
                SisterSkillType.Support => "face3",
                _ => "face2",
            }
        );
        if (sister?.FindAnimation("weapon_1") is { } armed)
            sisterSkeleton.State!.SetAnimation(1, armed.Name, loop: false);
        sisterSkeleton.Update(0);
        return Show($"{kind}");
    }
}

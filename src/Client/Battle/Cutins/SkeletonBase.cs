namespace VEM.Battle;

public enum SkeletonAnimationType
{
    Wait,
    Battle,
}

/// <summary>The faces of a figure, in the order of its skins "face1" to "face9".</summary>
public enum SkeletonFacialType
{
    Normal,
    Angry,
    Sadness,
    Happy,
    Shy,
    CloseEye,
    Attack,
    Damage,
    Unique,
}

/// <summary>Changes the animation and the face of the figure on its object.</summary>
public class SkeletonBase : Component
{
    public SkeletonAnimationType? CurrentAnimation { get; private set; }
    public SkeletonFacialType? CurrentFacial { get; private set; }

    protected SkeletonGraphic Figure => field ??= Object.GetOrAdd<SkeletonGraphic>();

    public void SetSkeleton(SkeletonData? data) => Figure.Data = data;

    public virtual void Initialize()
    {
        (CurrentAnimation, CurrentFacial) = (null, null);
        SetAnimation(SkeletonAnimationType.Wait, isLoop: true);
        SetFacial(SkeletonFacialType.Normal);
    }

    /// <returns>False if the animation is already playing or the figure doesn't have it.</returns>
    public bool SetAnimation(SkeletonAnimationType animation, bool isLoop)
    {
        string name = $"{animation}".ToLowerInvariant();
        if (animation == CurrentAnimation || Figure.Data?.FindAnimation(name) is null)
            return false;
        Figure.State!.SetAnimation(0, name, isLoop);
        CurrentAnimation = animation;
        return true;
    }

    /// <returns>False if the face is already shown or the figure doesn't have it.</returns>
    public bool SetFacial(SkeletonFacialType facial)
    {
        if (facial == CurrentFacial || Figure.Data?.FindSkin($"face{(int)facial + 1}") is not { } skin)
            return false;
        Figure.Skeleton!.Skin = skin;
        Figure.Skeleton.SetSlotsToSetupPose();
        CurrentFacial = facial;
        return true;
    }

    /// <summary>
    /// Returns the position of a bone on the stage, or the figure's position if the bone is missing. Without a figure, returns zero.
    /// </summary>
    public Vector2 GetBoneWorldPostion(string boneName)
    {
        if (Figure.Data is null)
            return Vector2.Zero;
        if (Figure.Data.FindBone(boneName) is { } bone)
            return Place.ToWorld(Figure.PositionOf(bone));
        VEMDebug.LogError($"{Object.Parent?.Name}の{boneName}が存在しないので確認してください");
        return Place.ToWorld(Vector2.Zero);
    }
}

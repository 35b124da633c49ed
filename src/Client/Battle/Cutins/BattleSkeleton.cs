namespace VEM.Battle;

/// <summary>A figure on the battlefield. Cameras can focus on it, and it is darkened while another one is selected.</summary>
public sealed class BattleSkeleton : SkeletonBase
{
    const int CameraPoints = 3;

    SKColor defualtColor = SKColors.White;

    public override void Initialize()
    {
        base.Initialize();
        defualtColor = Figure.Color;
    }

    public void SetSelectedColor(bool selected) => Figure.Color = selected ? defualtColor : SKColors.Gray;

    /// <param name="type">0 for the face, 1 and 2 for lower points of the body.</param>
    public Vector2 GetForcusCameraPostion(int type) => type < CameraPoints ? GetBoneWorldPostion($"camera{type + 1}") : Vector2.Zero;

    /// <summary>Shows a figure in its battle pose, with its face in the middle of the parent.</summary>
    public void Present(SkeletonData? data)
    {
        SetSkeleton(data);
        Initialize();
        SetAnimation(SkeletonAnimationType.Battle, isLoop: true);
        if (data is not null)
            Place.AnchoredPosition -= Object.Parent!.Place.ToLocal(GetForcusCameraPostion(0));
    }
}

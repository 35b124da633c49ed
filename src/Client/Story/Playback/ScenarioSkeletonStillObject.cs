using VEM.Novel;

namespace VEM.Story;

/// <summary>A moving picture as wide as the screen, which rows can stop and start.</summary>
public sealed class ScenarioSkeletonStillObject : ScenarioSkeletonObject
{
    const float baseWidth = 1280;

    public override void Draw(object? asset)
    {
        base.Draw(asset);
        SkeletonUi.Place.LocalScale = new Vector3(ParentObject.Layers.Place.Size.X / baseWidth);
    }

    public override void SetCommandArg(ScenarioRow row)
    {
        base.SetCommandArg(row);
        if (Has(row.SkeletonAnim))
            StopOrStart(row.SkeletonAnim, row.AnimCompType);
    }
}

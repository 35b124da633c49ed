using VEM.Novel;

namespace VEM.Story;

/// <summary>An animated picture that is as wide as the screen. A scenario's rows can stop and start it.</summary>
public sealed class ScenarioSkeletonStillObject : ScenarioSkeletonObject
{
    const float baseWidth = 1280;

    public override void Draw(object? asset)
    {
        base.Draw(asset);
        SkeletonUi.Place.LocalScale = new Vector3(ParentObject.Layers.Place.Size.X / baseWidth);
    }

    public override void ApplyRow(ScenarioRow row)
    {
        base.ApplyRow(row);
        if (Has(row.SkeletonAnim))
            StopOrStart(row.SkeletonAnim, row.AnimCompType);
    }
}

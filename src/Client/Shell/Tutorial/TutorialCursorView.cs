namespace VEM.Tutorial;

/// <summary>The cursor of the tutorial. It points at a position, or follows an object.</summary>
public sealed class TutorialCursorView : Component
{
    /// <summary>
    /// How far the cursor, a pointing finger, reaches over the edge of its target: enough to touch it, but without covering its label.
    /// </summary>
    const float Reach = 10;

    [FromTemplate]
    SkeletonGraphic cursorGraphic = null!;

    SceneObject? parent;
    CursorDirection direction;

    public void SetDirection(CursorDirection given)
    {
        direction = given;
        cursorGraphic.StartingAnimation = direction == CursorDirection.Up ? "tutorial_suggestion_02" : "tutorial_suggestion_01";
        cursorGraphic.Initialise(true);
    }

    public void SetPosition(SceneObject target)
    {
        parent = target;
        Follow(target);
    }

    public void SetPosition(float x, float y)
    {
        parent = null;
        Place.LocalPosition = new Vector3(x, y, 0);
    }

    // Follow the target in `LateUpdate`, after the target itself has moved.
    protected override void LateUpdate()
    {
        if (parent is { IsDestroyed: false })
            Follow(parent);
    }

    void Follow(SceneObject target)
    {
        var area = target.Place.Rect;
        float reach = Math.Min(Reach, area.Height / 2);
        float y = direction == CursorDirection.Up ? area.Bottom + reach : area.Top - reach;
        Place.Position = new Vector3(target.Place.ToWorld(new Vector2(area.Center.X, y)), 0);
    }
}

namespace VEM.Title;

/// <summary>Points at a place, or at an object wherever it goes.</summary>
public sealed class TutorialCursorView : Component
{
    [FromTemplate]
    SkeletonGraphic cursorGraphic = null!;

    SceneObject? parent;

    public void SetDirection(CursorDirection direction)
    {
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

    // After everything else has moved.
    protected override void LateUpdate()
    {
        if (parent is { IsDestroyed: false })
            Follow(parent);
    }

    void Follow(SceneObject target) => Place.Position = new Vector3(target.Place.ToWorld(target.Place.Rect.Center), 0);
}

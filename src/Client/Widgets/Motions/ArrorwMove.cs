namespace VEM.Widgets;

/// <summary>Moves a pair of arrows, or one of them, back and forth while it is shown.</summary>
[FromTemplate]
public sealed class ArrorwMove : Component
{
    public enum ArrowMoveDirectionType
    {
        Horizontal = 0,
        Vertical = 1,
    }

    public enum ArrowMoveType
    {
        Left = 0,
        Right = 1,
        Both = 2,
    }

    SceneObject leftArrow = null!;
    SceneObject rightArrow = null!;

    float defaultLeft;
    float defaultRight;

    /// <summary>The number of the current run, so that animations of earlier runs don't continue.</summary>
    int run;

    public ArrowMoveDirectionType DirectionType { get; set; }
    public ArrowMoveType MoveObjType { get; set; } = ArrowMoveType.Both;

    /// <summary>How far an arrow moves to either side of its resting position.</summary>
    public float MoveValue { get; set; } = 10;
    public Ease ShrinkType { get; set; } = Ease.InQuad;
    public float ShrinkTime { get; set; } = 0.5f;
    public Ease SpreadType { get; set; } = Ease.OutQuad;
    public float SpreadTime { get; set; } = 0.5f;

    protected override void Awake() => (defaultLeft, defaultRight) = (Along(leftArrow), Along(rightArrow));

    float Along(SceneObject arrow) =>
        DirectionType == ArrowMoveDirectionType.Horizontal ? arrow.Place.LocalPosition.X : arrow.Place.LocalPosition.Y;

    protected override void OnEnable() => ReStart();

    protected override void OnDisable()
    {
        run++;
        GameLoop.Current.Motion.Stop(leftArrow);
        GameLoop.Current.Motion.Stop(rightArrow);
    }

    public void SetMoveType(ArrowMoveType type) => MoveObjType = type;

    /// <summary>Restarts the movement from the resting positions, in the next frame.</summary>
    public void ReStart() => ReStart(++run).Forget();

    async Task ReStart(int mine)
    {
        await Clock.NextFrame(Gone);
        if (mine == run)
            Move(mine, inwards: true);
    }

    void Move(int mine, bool inwards)
    {
        if (mine != run)
            return;
        // Both slides take the same time, so one of them is enough to start the next two.
        Action next = () => Move(mine, !inwards);
        if (MoveObjType != ArrowMoveType.Right)
            Slide(leftArrow, defaultLeft, inwards ? MoveValue : -MoveValue, inwards, next);
        if (MoveObjType != ArrowMoveType.Left)
            Slide(rightArrow, defaultRight, inwards ? -MoveValue : MoveValue, inwards, MoveObjType == ArrowMoveType.Right ? next : null);
    }

    void Slide(SceneObject arrow, float middle, float to, bool inwards, Action? oncomplete)
    {
        GameLoop.Current.Motion.Stop(arrow);
        float time = inwards ? ShrinkTime : SpreadTime;
        Ease ease = inwards ? ShrinkType : SpreadType;
        if (DirectionType == ArrowMoveDirectionType.Horizontal)
            UIUtility.SlideHorizontal(arrow, time, oncomplete, middle - to, middle + to, ease);
        else
            UIUtility.SlideVertical(arrow, time, oncomplete, middle - to, middle + to, ease);
    }
}

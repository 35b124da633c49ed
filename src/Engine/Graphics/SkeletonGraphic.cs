using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Shows an animated figure. One unit of its drawing is one stage unit, except in a world.</summary>
public sealed class SkeletonGraphic : Graphic, IAnimated, IPausable
{
    static readonly SkeletonRenderer renderer = new();
    SkeletonData? data;

    public SkeletonData? Data
    {
        get => data;
        set
        {
            data = value;
            Initialise(true);
        }
    }

    /// <summary>A built-in figure by its name, such as <c>sd_1001001</c>. It is read when the object is first shown.</summary>
    public string Figure { get; set; } = "";

    // A template can set these properties after the data.

    /// <summary>The first animation, if the data contains it.</summary>
    public string StartingAnimation
    {
        get;
        set
        {
            field = value;
            Initialise(true);
        }
    } = "";

    public bool StartingLoop
    {
        get;
        set
        {
            field = value;
            Initialise(true);
        }
    } = true;

    public string StartingSkin
    {
        get;
        set
        {
            field = value;
            Initialise(true);
        }
    } = "";
    public float TimeScale { get; set; } = 1;

    /// <summary>Whether the animation is paused. The current pose stays visible.</summary>
    public bool Freeze { get; set; }

    /// <summary>Whether the animation continues while the game is paused.</summary>
    public bool RealTime { get; set; }

    /// <summary>Whether the object's units are those of the skeleton's world, which are larger than those of the drawing.</summary>
    public bool InWorldUnits { get; set; }

    /// <summary>A colour that is added to the figure. Its alpha is the strength.</summary>
    public SKColor AddColor { get; set; }

    public Skeleton? Skeleton { get; private set; }
    public AnimationState? State { get; private set; }
    public bool IsValid => Skeleton is not null;

    /// <summary>How many world units of the skeleton there are for each unit of the object.</summary>
    float WorldScale => InWorldUnits ? 1 : data!.Scale;

    /// <summary>The position of a bone directly below the root, in this object's coordinates and in the setup pose.</summary>
    public Vector2 PositionOf(SkeletonBone bone) => new Vector2(bone.X, bone.Y) / WorldScale;

    public void Initialise(bool overwrite)
    {
        if (IsValid && !overwrite)
            return;
        State?.Abandon();
        Skeleton = null;
        State = null;
        if (data is null)
            return;
        Skeleton = new Skeleton(data);
        State = new AnimationState(data);
        if (StartingSkin.Length > 0)
            Skeleton.SetSkin(StartingSkin);
        if (data.FindAnimation(StartingAnimation) is not null)
            State.SetAnimation(0, StartingAnimation, StartingLoop);
        Update(0);
    }

    /// <summary>Advances the animation. With 0, only the pose is updated.</summary>
    public void Update(float seconds)
    {
        State?.Update(seconds);
        // An event handler may have replaced the figure or its data.
        State?.Apply(Skeleton!);
    }

    void IAnimated.Advance(float gameSeconds, float realSeconds)
    {
        if (!Freeze)
            Update((RealTime ? realSeconds : gameSeconds) * TimeScale);
    }

    void IPausable.Pause() => Freeze = true;

    void IPausable.Resume() => Freeze = false;

    // Settings from before the figure was first shown are kept.
    protected internal override void Awake()
    {
        if (Figure.Length == 0 || data is not null)
            return;
        Data = Resources.Load<SkeletonData>($"Figure/{Figure}/{Figure}_SkeletonData");
        if (data is null)
            MissingPictureException.Report($"Figure/{Figure}", Object.Source);
    }

    protected internal override void OnEnable() => GameLoop.Current.Motion.Add(this);

    protected internal override void OnDisable() => GameLoop.Current.Motion.Remove(this);

    protected internal override SKRect Extent =>
        Skeleton is null ? SKRect.Empty : SKMatrix.CreateScale(1 / WorldScale, 1 / WorldScale).MapRect(renderer.Bounds(Skeleton));

    internal override void AddTo(PictureChanges changes, Painter painter)
    {
        // Without a visible part it has no extent, which would count as a change of everything.
        if (!Extent.IsEmpty)
            base.AddTo(changes, painter);
    }

    protected internal override void Paint(Painter painter)
    {
        if (Skeleton is null)
            return;
        float scale = 1 / WorldScale;
        int before = painter.Canvas.Save();
        painter.Canvas.Scale(scale);
        renderer.Draw(painter.Canvas, Skeleton, painter.Fade(Tinted(Color)), AddColor);
        painter.Canvas.RestoreToCount(before);
    }

    /// <summary>Returns whether a point is on the figure itself, not only within its object's rectangle.</summary>
    public override bool Contains(Vector2 point)
    {
        if (Skeleton is null)
            return false;
        SKRect bounds = renderer.Bounds(Skeleton);
        Vector2 own = new Vector2(point.X, -point.Y) * WorldScale;
        return bounds.Contains(own.X, own.Y);
    }
}

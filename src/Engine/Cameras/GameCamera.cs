using System.Numerics;

namespace VEM.Engine;

/// <summary>
/// Shows the <see cref="World"/> on the whole stage. It looks along the z axis from its object's position, rotated by the object's own
/// angles. All enabled cameras draw their view, one on top of the other.
/// </summary>
public sealed class GameCamera : Component
{
    /// <summary>Objects that are nearer than this are invisible in perspective.</summary>
    const float Nearest = 0.1f;

    /// <summary>The vertical angle of view in degrees; 0 for no perspective.</summary>
    public float FieldOfView { get; set; }

    /// <summary>Half the height of the view in units, for a camera without perspective.</summary>
    public float Size { get; set; } = 400;

    /// <summary>Cameras with a higher order draw later. Those with the same order draw in the order in which they appeared.</summary>
    public int Order
    {
        get;
        set
        {
            field = value;
            if (IsRunning)
                TakeTurn();
        }
    }

    /// <summary>The layers that are visible to the camera.</summary>
    public List<string> Layers
    {
        get;
        // The template's list must not change, because it is used for all instances.
        set => field = [.. value];
    } = [World.MainLayer];

    static List<GameCamera> All => GameLoop.Current.Stage.Cameras;

    /// <summary>
    /// The position of a point of the world on the stage, for flat objects that follow it. Null if it is behind the camera.
    /// </summary>
    public Vector2? ToStage(Vector3 point) => See(point)?.Stage;

    internal Sight? See(Vector3 point)
    {
        Vector3 seen = Vector3.Transform(point - Place.Position, Quaternion.Conjugate(Place.LocalRotation));
        if (FieldOfView > 0 && seen.Z < Nearest)
            return null;
        float halfHeight = FieldOfView > 0 ? seen.Z * MathF.Tan(float.DegreesToRadians(FieldOfView / 2)) : Size;
        float scale = Stage.Size.Y / 2 / halfHeight;
        return new Sight(new Vector2(seen.X, seen.Y) * scale, scale, seen.Z);
    }

    protected internal override void OnEnable() => TakeTurn();

    protected internal override void OnDisable() => All.Remove(this);

    void TakeTurn()
    {
        All.Remove(this);
        All.Insert(All.FindLastIndex(other => other.Order <= Order) + 1, this);
    }

    /// <param name="Scale">The number of stage units for one world unit at that distance.</param>
    internal readonly record struct Sight(Vector2 Stage, float Scale, float Distance);
}

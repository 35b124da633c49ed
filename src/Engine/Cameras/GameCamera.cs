using System.Numerics;

namespace VEM.Engine;

/// <summary>
/// A view onto the <see cref="World"/> that fills the stage. It looks along z from its object's place, turned by the object's own
/// angles. Every enabled camera draws what it sees over the picture of those before it.
/// </summary>
public sealed class GameCamera : Component
{
    /// <summary>What is nearer than this is not seen in perspective.</summary>
    const float Nearest = 0.1f;

    /// <summary>Degrees from the lower edge of the picture to the upper one. With 0 there is no perspective.</summary>
    public float FieldOfView { get; set; }

    /// <summary>Half the height, in units, that a camera without perspective sees.</summary>
    public float Size { get; set; } = 400;

    /// <summary>A higher order draws later; of equal ones, that which appeared later.</summary>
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

    /// <summary>The layers that it sees.</summary>
    public List<string> Layers
    {
        get;
        // The list of a template serves all its instances.
        set => field = [.. value];
    } = [World.MainLayer];

    static List<GameCamera> All => GameLoop.Current.Stage.Cameras;

    /// <summary>Where a point of the world appears on the stage, for flat things that follow it. Null if it is behind the camera.</summary>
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

    /// <param name="Scale">Units of the stage for one of the world, at that distance.</param>
    internal readonly record struct Sight(Vector2 Stage, float Scale, float Distance);
}

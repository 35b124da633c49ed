using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The position of an object: a rectangle that is anchored to its parent's, with scale and rotation around its pivot. Lengths are stage
/// units, y points up, angles are in degrees, counter-clockwise.
/// </summary>
public sealed class Place
{
    readonly SceneObject owner;
    Vector2 anchorMin = new(0.5f, 0.5f);
    Vector2 anchorMax = new(0.5f, 0.5f);
    Vector2 pivot = new(0.5f, 0.5f);
    Vector2 anchoredPosition;
    Vector2 sizeDelta = new(100, 100);
    Vector3 scale = Vector3.One;
    Vector3 angles;

    bool current;
    Vector2 size;
    Vector2 position;
    Matrix3x2 local;
    Matrix3x2 world;

    internal Place(SceneObject owner) => this.owner = owner;

    public SceneObject Object => owner;
    Place? Parent => owner.Parent?.Place;

    /// <summary>The lower left anchor, as a fraction of the parent's rectangle.</summary>
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    /// <summary>The upper right anchor. If it differs from <see cref="AnchorMin"/>, the rectangle is stretched.</summary>
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    public Vector2 Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>The position of the pivot relative to the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Set(ref anchoredPosition, value);
    }

    /// <summary>The size in addition to the distance of the anchors. If both anchors are the same, it is the whole size.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set
        {
            if (sizeDelta == value)
                return;
            sizeDelta = value;
            Invalidate();
            owner.Parent?.LayoutChanged();
            owner.LayoutChanged();
        }
    }

    /// <summary>The lower left corner relative to the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>The upper right corner relative to the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set => SetOffsets(OffsetMin, value);
    }

    public Vector3 LocalScale
    {
        get => scale;
        set
        {
            if (scale == value)
                return;
            scale = value;
            Invalidate();
        }
    }

    public Vector3 LocalAngles
    {
        get => angles;
        set
        {
            if (angles == value)
                return;
            angles = value;
            Invalidate();
        }
    }

    /// <summary>How far behind its parent the object is. This is only visible through a camera.</summary>
    public float Z { get; set; }

    float Depth => Z + (Parent?.Depth ?? 0);

    /// <summary>The rotation in the plane of the stage, in degrees.</summary>
    public float Rotation
    {
        get => angles.Z;
        set => LocalAngles = angles with { Z = value };
    }

    public Quaternion LocalRotation
    {
        get => Turn(angles);
        set => LocalAngles = Angles(value);
    }

    /// <summary>The position of the pivot relative to the parent's pivot.</summary>
    public Vector3 LocalPosition
    {
        get
        {
            Resolve();
            return new Vector3(position, Z);
        }
        set
        {
            Resolve();
            Z = value.Z;
            AnchoredPosition += new Vector2(value.X, value.Y) - position;
        }
    }

    /// <summary>The position of the pivot, relative to the middle of the stage.</summary>
    public Vector3 Position
    {
        get => new(Vector2.Transform(Vector2.Zero, World), Depth);
        set
        {
            Vector2 inParent = Parent?.ToLocal(new Vector2(value.X, value.Y)) ?? new Vector2(value.X, value.Y);
            LocalPosition = new Vector3(inParent, value.Z - (Parent?.Depth ?? 0));
        }
    }

    /// <summary>Width and height, including stretched ones.</summary>
    public Vector2 Size
    {
        get
        {
            Resolve();
            return size;
        }
        set
        {
            Resolve();
            SizeDelta += value - size;
        }
    }

    /// <summary>The rectangle around the pivot: left and bottom are its lower left corner.</summary>
    public Box Rect
    {
        get
        {
            Resolve();
            return new Box(-pivot * size, size);
        }
    }

    /// <summary>From this object's coordinates to those of the stage.</summary>
    public Matrix3x2 World
    {
        get
        {
            Resolve();
            return world;
        }
    }

    public Vector2 ToWorld(Vector2 point) => Vector2.Transform(point, World);

    public Vector2 ToLocal(Vector2 stagePoint) =>
        Matrix3x2.Invert(World, out Matrix3x2 back) ? Vector2.Transform(stagePoint, back) : new Vector2(float.NaN);

    /// <summary>Whether a point of the stage is in the rectangle.</summary>
    public bool Covers(Vector2 stagePoint) => Rect.Contains(ToLocal(stagePoint));

    /// <summary>Fills the parent except for the given margins.</summary>
    public void Stretch(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SetOffsets(new Vector2(left, bottom), new Vector2(-right, -top));
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + sizeDelta * pivot;
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Invalidate();
    }

    internal void Invalidate()
    {
        if (!current)
            return;
        current = false;
        foreach (SceneObject child in owner.ChildList)
            child.Place.Invalidate();
    }

    void Resolve()
    {
        if (current)
            return;
        Place? parent = Parent;
        Vector2 parentSize = parent?.Size ?? Vector2.Zero;
        Vector2 anchorSpan = (anchorMax - anchorMin) * parentSize;
        Vector2 before = size;
        size = anchorSpan + sizeDelta;
        position = (anchorMin - (parent?.pivot ?? Vector2.Zero)) * parentSize + anchorSpan * pivot + anchoredPosition;
        local = LocalMatrix();
        world = parent is null ? local : local * parent.world;
        current = true;
        if (before != size && anchorMin != anchorMax)
            owner.LayoutChanged();
    }

    Matrix3x2 LocalMatrix()
    {
        Matrix3x2 matrix;
        if (angles.X == 0 && angles.Y == 0)
        {
            matrix =
                angles.Z == 0
                    ? Matrix3x2.CreateScale(scale.X, scale.Y)
                    : Matrix3x2.CreateScale(scale.X, scale.Y) * Matrix3x2.CreateRotation(angles.Z * MathF.PI / 180);
        }
        else
        {
            // For rotations out of the plane: the projection that a camera directly above the stage sees.
            Matrix4x4 turned = Matrix4x4.CreateFromQuaternion(Turn(angles));
            matrix = new Matrix3x2(turned.M11 * scale.X, turned.M12 * scale.X, turned.M21 * scale.Y, turned.M22 * scale.Y, 0, 0);
        }
        matrix.Translation = position;
        return matrix;
    }

    static Quaternion Turn(Vector3 degrees)
    {
        Vector3 radians = degrees * (MathF.PI / 180);
        return Quaternion.CreateFromYawPitchRoll(radians.Y, radians.X, radians.Z);
    }

    static Vector3 Angles(Quaternion turn)
    {
        Matrix4x4 m = Matrix4x4.CreateFromQuaternion(turn);
        float pitch = MathF.Asin(Math.Clamp(-m.M32, -1, 1));
        bool upright = MathF.Abs(m.M32) < 0.9999f;
        float yaw = upright ? MathF.Atan2(m.M31, m.M33) : 0;
        float roll = upright ? MathF.Atan2(m.M12, m.M22) : MathF.Atan2(-m.M21, m.M11);
        return new Vector3(pitch, yaw, roll) * (180 / MathF.PI);
    }
}

/// <summary>A rectangle with y up.</summary>
public readonly record struct Box(Vector2 Min, Vector2 Size)
{
    public float Left => Min.X;
    public float Bottom => Min.Y;
    public float Right => Min.X + Size.X;
    public float Top => Min.Y + Size.Y;
    public float Width => Size.X;
    public float Height => Size.Y;
    public Vector2 Center => Min + Size / 2;

    public bool Contains(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    /// <summary>The same rectangle for drawing, where y points down.</summary>
    public SKRect ToDrawing() => new(Left, -Top, Right, -Bottom);
}

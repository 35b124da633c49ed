using SkiaSharp;
using VEM.ContentBuilding.Drawing;

namespace VEM.ContentBuilding.Rig;

/// <summary>Where a drawn part belongs in the figure.</summary>
/// <param name="Layer">The name by which the figure's artist sorts the parts.</param>
/// <param name="Bone">The bone that moves it.</param>
/// <param name="Slot">The slot that shows it; null for the slot with the layer's name.</param>
public sealed record Place(string Layer, string Bone, string? Slot = null)
{
    /// <summary>The part's name if its slot has several pictures, from which animations choose.</summary>
    public string? Variant { get; init; }

    /// <summary>Whether this variant is shown until an animation chooses another.</summary>
    public bool IsDefault { get; init; }

    /// <summary>Other variants for which this picture is used too, in its skin.</summary>
    public IReadOnlyList<string> Serves { get; init; } = [];

    public string Skin { get; init; } = Figure.AllSkins;

    /// <summary>Whether the part is hidden until an animation shows it.</summary>
    public bool Hidden { get; init; }

    /// <summary>The slot's blend mode; null for the normal one.</summary>
    public string? Blend { get; init; }

    /// <summary>Whether the part has no sharp lines, so that half the resolution is enough.</summary>
    public bool Soft { get; init; }

    /// <summary>Where skin shows on a part of cloth, as a hand does beside its sleeve. Its shade has another colour.</summary>
    public SKPath? Skinned { get; init; }

    /// <summary>The chains of bones that bend the part. Without any it is rigid.</summary>
    public IReadOnlyList<string> Flows { get; init; } = [];

    /// <summary>A custom way to bend the part, instead of <see cref="Flows"/>.</summary>
    public Bending? Bending { get; init; }
}

/// <param name="Cell">The size of the grid's cells.</param>
/// <param name="Weights">The bones that move a point of the drawing, and how strongly.</param>
public sealed record Bending(SKSize Cell, Func<SKPoint, IEnumerable<(string Bone, float Weight)>> Weights);

public sealed record FigurePart(Place Place, SKPicture Picture, SKRect Area)
{
    public string Slot => Place.Slot ?? Place.Layer;

    /// <summary>The name of the slot's attachment.</summary>
    public string Name => Place.Variant is null ? Slot : $"{Slot}_{Place.Variant}";

    public bool Hidden => Place.Hidden || (Place.Variant is not null && !Place.IsDefault);
}

/// <summary>A bone and its position on the drawing.</summary>
/// <param name="Degrees">Its rotation in the setup pose, counter-clockwise. What is drawn on it is rotated too.</param>
/// <param name="Scale">Scales everything that is attached to it.</param>
public sealed record FigureBone(string Name, string? Parent, SKPoint At, float Degrees = 0, float? Scale = null);

/// <summary>A chain of bones that bends parts. The last joint is the end of the last bone.</summary>
public sealed record Flow(IReadOnlyList<string> Bones, IReadOnlyList<SKPoint> Joints);

/// <summary>Drawn parts, from back to front, and the bones that move them. Coordinates are those of the drawing, y down.</summary>
/// <remarks>
/// It owns the pictures of its parts. They hold megabytes of painted light of which the garbage collector knows nothing, so it is disposed
/// of as soon as nobody draws it any more.
/// </remarks>
public sealed class Figure : IDisposable
{
    public const string AllSkins = "default";

    /// <summary>The skin of a face at rest, with which the game shows a figure first.</summary>
    public const string CalmSkin = "face1";

    public List<FigurePart> Parts { get; } = [];
    public List<FigureBone> Bones { get; } = [];
    public Dictionary<string, Flow> Flows { get; } = [];

    /// <summary>Whether its sheets are painted, with soft shades and fine lines.</summary>
    public bool IsPainted { get; init; }

    /// <summary>The layers in which cloth hangs in folds.</summary>
    public IReadOnlyCollection<string> Draped { get; init; } = [];

    /// <summary>The height at which the drawing fades out and ends.</summary>
    public float Bottom { get; set; } = 1000;

    /// <param name="bend">Moves every point of the drawing.</param>
    public void Draw(Place place, Action<Sheet> draw, Func<SKPoint, SKPoint>? bend = null) => Draw(place, SKPoint.Empty, draw, bend);

    /// <param name="origin">The position of the sheet's origin on the figure.</param>
    public void Draw(Place place, SKPoint origin, Action<Sheet> draw, Func<SKPoint, SKPoint>? bend = null)
    {
        using var recorder = new SKPictureRecorder();
        SKCanvas canvas = recorder.BeginRecording(new SKRect(-2000, -2000, 2000, 2000));
        canvas.Translate(origin);
        var sheet = new Sheet(canvas, bend) { IsPainted = IsPainted, IsDraped = Draped.Contains(place.Layer) };
        draw(sheet);
        SKPicture picture = recorder.EndRecording();
        SKRect area = sheet.Area;
        area.Offset(origin);
        if (sheet.Area.IsEmpty)
            picture.Dispose();
        else
            Parts.Add(new FigurePart(place, picture, area));
    }

    /// <summary>Replaces a part by one with another picture, and disposes of the old picture.</summary>
    public void Repaint(int index, FigurePart part)
    {
        Parts[index].Picture.Dispose();
        Parts[index] = part;
    }

    /// <summary>Removes parts and disposes of their pictures.</summary>
    public void Remove(Predicate<FigurePart> isUnwanted)
    {
        foreach (FigurePart part in Parts.FindAll(isUnwanted))
            part.Picture.Dispose();
        Parts.RemoveAll(isUnwanted);
    }

    public void Dispose()
    {
        foreach (FigurePart part in Parts)
            part.Picture.Dispose();
    }

    public void Bone(string name, string? parent, SKPoint at, float degrees = 0) => Bones.Add(new FigureBone(name, parent, at, degrees));

    /// <summary>Adds a chain of new bones: one from each joint to the next.</summary>
    /// <param name="degrees">The chain's rotation in the setup pose.</param>
    public void AddFlow(string name, string parent, IReadOnlyList<SKPoint> joints, float degrees = 0)
    {
        var bones = new List<string>();
        for (int i = 0; i < joints.Count - 1; i++)
        {
            string bone = $"{name}_{i + 1}";
            Bone(bone, i == 0 ? parent : bones[i - 1], joints[i], i == 0 ? degrees : 0);
            bones.Add(bone);
        }
        Flows.Add(name, new Flow(bones, joints));
    }
}

using SkiaSharp;
using VEM.ContentBuilding.Drawing;

namespace VEM.ContentBuilding.Rig;

/// <summary>Where a drawn piece belongs.</summary>
/// <param name="Layer">What the figure's maker sorts the parts by.</param>
/// <param name="Bone">What moves it.</param>
/// <param name="Slot">The slot that shows it; none for one named like the layer.</param>
public sealed record Place(string Layer, string Bone, string? Slot = null)
{
    /// <summary>Names one of several pieces that take turns in the slot; animations call them.</summary>
    public string? Variant { get; init; }

    /// <summary>Whether this variant shows as long as no animation calls another.</summary>
    public bool IsUsual { get; init; }

    /// <summary>Variants for which this piece serves too, in its skin.</summary>
    public IReadOnlyList<string> Serves { get; init; } = [];

    /// <summary>The skin to which the piece belongs.</summary>
    public string Skin { get; init; } = Figure.AllSkins;

    /// <summary>Whether an animation has to call the piece before it shows.</summary>
    public bool Hidden { get; init; }

    /// <summary>How the slot mixes with what lies below; none for the usual way.</summary>
    public string? Blend { get; init; }

    /// <summary>Light without sharp lines, for which half the pixels each way are enough.</summary>
    public bool Soft { get; init; }

    /// <summary>The chains of bones with which the piece bends; without any it stays stiff.</summary>
    public IReadOnlyList<string> Flows { get; init; } = [];

    /// <summary>A way of its own in which the piece bends, in the place of flows.</summary>
    public Bending? Bending { get; init; }
}

/// <param name="Cell">The size of the grid's cells.</param>
/// <param name="Pulls">How strongly which bones hold a point of the drawing.</param>
public sealed record Bending(SKSize Cell, Func<SKPoint, IEnumerable<(string Bone, float Weight)>> Pulls);

/// <summary>One drawn piece of a figure.</summary>
public sealed record FigurePart(Place Place, SKPicture Picture, SKRect Area)
{
    public string Slot => Place.Slot ?? Place.Layer;

    /// <summary>Its name in the slot.</summary>
    public string Name => Place.Variant is null ? Slot : $"{Slot}_{Place.Variant}";

    public bool Hidden => Place.Hidden || (Place.Variant is not null && !Place.IsUsual);
}

/// <summary>A bone, given by its place on the drawing.</summary>
/// <param name="Degrees">How it is turned in the setup pose, counter-clockwise; what is drawn turns with it.</param>
/// <param name="Scale">Sizes all that hangs on it.</param>
public sealed record FigureBone(string Name, string? Parent, SKPoint At, float Degrees = 0, float? Scale = null);

/// <summary>A chain of bones along which things bend. The last joint is the loose end of the last bone.</summary>
public sealed record Flow(IReadOnlyList<string> Bones, IReadOnlyList<SKPoint> Joints);

/// <summary>Drawn parts, from back to front, and the bones that will move them. Places are those of the drawing, y down.</summary>
public sealed class Figure
{
    public const string AllSkins = "default";

    public List<FigurePart> Parts { get; } = [];
    public List<FigureBone> Bones { get; } = [];
    public Dictionary<string, Flow> Flows { get; } = [];

    /// <summary>Whether the light of the scene falls on it; effects shine by themselves.</summary>
    public bool Lit { get; init; } = true;

    /// <summary>The height at which the drawing ends below, faded out.</summary>
    public float Bottom { get; set; } = 1000;

    /// <param name="bend">Moves every point of the drawing.</param>
    public void Draw(Place place, Action<Sheet> draw, Func<SKPoint, SKPoint>? bend = null) => Draw(place, SKPoint.Empty, draw, bend);

    /// <param name="origin">Where on the figure the origin of the sheet lies.</param>
    public void Draw(Place place, SKPoint origin, Action<Sheet> draw, Func<SKPoint, SKPoint>? bend = null)
    {
        using var recorder = new SKPictureRecorder();
        SKCanvas canvas = recorder.BeginRecording(new SKRect(-2000, -2000, 2000, 2000));
        canvas.Translate(origin);
        var sheet = new Sheet(canvas, bend);
        draw(sheet);
        SKPicture picture = recorder.EndRecording();
        SKRect area = sheet.Area;
        area.Offset(origin);
        if (!sheet.Area.IsEmpty)
            Parts.Add(new FigurePart(place, picture, area));
    }

    public void Bone(string name, string? parent, SKPoint at, float degrees = 0) => Bones.Add(new FigureBone(name, parent, at, degrees));

    /// <summary>Adds a chain of new bones: one from each joint to the next.</summary>
    /// <param name="degrees">How the chain is turned in the setup pose.</param>
    public void Flow(string name, string parent, IReadOnlyList<SKPoint> joints, float degrees = 0)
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

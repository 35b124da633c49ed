using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>One drawn piece of a figure: what a slot shows under a name, perhaps only in one skin.</summary>
/// <param name="Flows">The chains of bones with which the piece bends; without any it stays stiff.</param>
sealed record FigurePart(string Slot, string Name, string Bone, string Skin, IReadOnlyList<string> Flows, SKPicture Picture, SKRect Area);

/// <summary>A chain of bones from a root along a line, for things that swing.</summary>
sealed record Flow(string Name, string Parent, IReadOnlyList<SKPoint> Joints);

/// <summary>A character's drawn parts, and the chains along which they bend.</summary>
sealed class Figure
{
    public const string AllSkins = "default";

    public List<FigurePart> Parts { get; } = [];
    public List<Flow> Flows { get; } = [];

    public void Draw(string slot, string bone, Action<Sheet> draw, string? name = null, string skin = AllSkins,
        Func<SKPoint, SKPoint>? bend = null, params IReadOnlyList<string> flows)
    {
        using var recorder = new SKPictureRecorder();
        var sheet = new Sheet(recorder.BeginRecording(new SKRect(-2000, -2000, 2000, 2000)), bend);
        draw(sheet);
        SKPicture picture = recorder.EndRecording();
        if (!sheet.Area.IsEmpty) Parts.Add(new FigurePart(slot, name ?? slot, bone, skin, flows, picture, sheet.Area));
    }
}

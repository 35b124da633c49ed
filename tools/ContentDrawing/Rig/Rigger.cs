using SkiaSharp;

namespace VEM.ContentBuilding.Rig;

/// <summary>Attaches a figure's parts to its bones.</summary>
static class Rigger
{
    /// <param name="page">The painted page, which shows where a part is empty.</param>
    public static SkeletonFile Rig(string name, Figure figure, Atlas atlas, SKImage page, Dictionary<string, AnimationRow> animations)
    {
        Dictionary<string, FigureBone> bones = figure.Bones.ToDictionary(bone => bone.Name);
        using SKPixmap pixels = page.PeekPixels();
        var cutter = new MeshCutter(figure);
        var skins = new Dictionary<string, Dictionary<string, Dictionary<string, AttachmentRow>>> { [Figure.AllSkins] = [] };
        foreach (FigurePart part in figure.Parts)
        {
            if (!atlas.Regions.TryGetValue(part, out AtlasRegion region))
                continue;
            AttachmentRow row =
                part.Place.Flows.Count > 0 || part.Place.Bending is not null
                    ? cutter.Cut(part, region.Area, piece => IsEmpty(pixels, region, piece))
                    : Stiff(part, region.Area, bones[part.Place.Bone].At);
            if (!skins.TryGetValue(part.Place.Skin, out var slots))
                skins[part.Place.Skin] = slots = [];
            if (!slots.TryGetValue(part.Slot, out var names))
                slots[part.Slot] = names = [];
            names.Add(part.Name, row);
            foreach (string variant in part.Place.Serves)
                names.Add($"{part.Slot}_{variant}", row);
        }
        return new SkeletonFile(
            name,
            0.01f,
            name + ".atlas",
            [.. figure.Bones.Select(bone => Row(bone, bones))],
            Slots(figure),
            skins,
            animations
        );
    }

    static BoneRow Row(FigureBone bone, Dictionary<string, FigureBone> bones)
    {
        SKPoint parent = bone.Parent is null ? bone.At : bones[bone.Parent].At;
        return new BoneRow(
            bone.Name,
            bone.Parent,
            MathF.Round(bone.At.X - parent.X, 2),
            MathF.Round(parent.Y - bone.At.Y, 2),
            bone.Degrees == 0 ? null : bone.Degrees,
            bone.Scale,
            bone.Scale
        );
    }

    static SlotRow[] Slots(Figure figure) =>
        [
            .. figure
                .Parts.GroupBy(part => part.Slot)
                .Select(slot => new SlotRow(
                    slot.Key,
                    slot.First().Place.Bone,
                    slot.FirstOrDefault(part => !part.Hidden)?.Name,
                    slot.First().Place.Blend
                )),
        ];

    static AttachmentRow Stiff(FigurePart part, SKRect area, SKPoint bone) =>
        new(Atlas.RegionName(part))
        {
            X = MathF.Round(area.MidX - bone.X, 2),
            Y = MathF.Round(bone.Y - area.MidY, 2),
            Width = area.Width,
            Height = area.Height,
        };

    static bool IsEmpty(SKPixmap pixels, AtlasRegion region, SKRect piece)
    {
        int left = region.X + (int)(piece.Left * region.Width),
            right = region.X + (int)MathF.Ceiling(piece.Right * region.Width);
        int top = region.Y + (int)(piece.Top * region.Height),
            bottom = region.Y + (int)MathF.Ceiling(piece.Bottom * region.Height);
        ReadOnlySpan<byte> bytes = pixels.GetPixelSpan();
        for (int y = top; y < bottom; y++)
        {
            for (int x = left; x < right; x++)
            {
                if (bytes[y * pixels.RowBytes + x * 4 + 3] > 0)
                    return false;
            }
        }
        return true;
    }
}

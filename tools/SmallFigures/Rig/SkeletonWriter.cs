/*
 * Turns a finished doll and its movements into one tree of anonymous objects and serializes that
 * as UTF-8 JSON. Write first settles which slots the figure uses; the slot list, the skin and the
 * animations are all built from that same array, so they agree on names and order. Parts without a
 * flow become plain rectangles on their bone, the others grids whose corners are shared among
 * several bones.
 */
using System.Text.Json;

namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Writes a figure's bones, parts and movements as skeleton data.</summary>
static class SkeletonWriter
{
    public static byte[] Write(string name, Doll doll, IReadOnlyDictionary<string, Movement> movements)
    {
        ILookup<string, DollPart> parts = doll.Parts.ToLookup(part => part.Slot);
        // The steps below walk through Slots.All, so a part with an unknown slot would vanish
        // without a word if this did not throw.
        if (doll.Parts.Find(part => !Slots.All.Contains(part.Slot)) is { } lost)
            throw new InvalidDataException($"There is no slot '{lost.Slot}'.");
        string[] slots = [.. Slots.All.Where(parts.Contains)];
        return JsonSerializer.SerializeToUtf8Bytes(
            new
            {
                name,
                scale = 0.01,
                atlas = $"{name}.atlas",
                bones = doll.Frame.Joints.Select(joint => Bone(joint, doll.Size)),
                slots = slots.Select(slot => Slot(slot, parts[slot])),
                skins = new
                {
                    @default = slots.ToDictionary(
                        slot => slot,
                        slot => parts[slot].ToDictionary(part => part.Name, part => Attachment(doll.Frame, part))
                    ),
                },
                animations = movements.ToDictionary(entry => entry.Key, entry => entry.Value.ToJson(slots)),
            }
        );
    }

    /// <param name="size">The size of the whole figure, which hangs on the first bone.</param>
    static object Bone(Joint joint, float size) =>
        joint.Parent == null
            ? new
            {
                name = joint.Name,
                scaleX = size,
                scaleY = size,
            }
            : new
            {
                name = joint.Name,
                parent = joint.Parent,
                x = joint.X,
                y = joint.Y,
            };

    static object Slot(string slot, IEnumerable<DollPart> parts)
    {
        // The first part in the doll's order decides the bone for the whole slot, and whether it
        // starts out empty. Slots without parts were left out before, so there is one.
        DollPart first = parts.First();
        return new
        {
            name = slot,
            bone = first.Bone,
            attachment = first.Hidden ? null : first.Name,
        };
    }

    /// <summary>
    /// Pictures count y downwards and bones upwards, hence the minus: an area from -10 to 30 has
    /// its middle at 10 and is placed at y = -10.
    /// </summary>
    static object Attachment(Frame frame, DollPart part) =>
        part.Flow == null
            ? new
            {
                region = part.Region,
                x = part.Area.MidX,
                y = -part.Area.MidY,
                width = part.Area.Width,
                height = part.Area.Height,
            }
            : Mesh(frame, part, part.Flow);

    /// <summary>A grid over the picture, fine enough to bend smoothly.</summary>
    static object Mesh(Frame frame, DollPart part, Flow flow)
    {
        // Cells are at most 16 wide and 9 high: a picture of 40 by 20 gets 3 columns and 3 rows,
        // so 16 corners. Both sides must be above zero, or u and v would divide by zero.
        int columns = (int)MathF.Ceiling(part.Area.Width / 16);
        int rows = (int)MathF.Ceiling(part.Area.Height / 9);
        SKPoint origin = frame.Place(part.Bone);
        var uvs = new List<float>();
        var vertices = new List<object[]>();
        var triangles = new List<int>();
        for (int row = 0; row <= rows; row++)
        {
            for (int column = 0; column <= columns; column++)
            {
                float u = (float)column / columns;
                float v = (float)row / rows;
                uvs.AddRange([u, v]);
                var at = new SKPoint(origin.X + part.Area.Left + u * part.Area.Width, origin.Y - part.Area.Top - v * part.Area.Height);
                vertices.Add([.. flow.Pulls(frame, at).SelectMany(pull => Corner(frame, at, pull.Bone, pull.Weight))]);
                int corner = row * (columns + 1) + column;
                // Corners are numbered row by row, and those of the last row and column begin no
                // cell. With 3 columns, corner 0 gives the triangles 0, 1, 4 and 1, 5, 4.
                if (row < rows && column < columns)
                    triangles.AddRange([corner, corner + 1, corner + columns + 1, corner + 1, corner + columns + 2, corner + columns + 1]);
            }
        }
        return new
        {
            type = "mesh",
            region = part.Region,
            uvs,
            triangles,
            vertices,
        };
    }

    /// <summary>
    /// Four values for each bone that holds the corner, strung together into one flat row. Bones
    /// are written without a rotation, so the plain difference is the place as seen from the joint.
    /// </summary>
    static object[] Corner(Frame frame, SKPoint at, string bone, float weight)
    {
        SKPoint joint = frame.Place(bone);
        return [bone, MathF.Round(at.X - joint.X, 2), MathF.Round(at.Y - joint.Y, 2), weight];
    }
}

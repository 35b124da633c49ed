using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// A picture on a slot: triangles whose corners follow one or more bones.
/// A plain region is the same with four corners on one bone.
/// </summary>
internal sealed class SkeletonAttachment(Texture page, SKPoint[] texture, ushort[] triangles, VertexPull[] pulls, int[] pullEnds)
{
    public Texture Page => page;

    /// <summary>Where each corner lies on the page, in pixels.</summary>
    public SKPoint[] Texture => texture;

    public ushort[] Triangles => triangles;

    /// <summary>Writes the corners' places in the skeleton's space.</summary>
    public void Place(ReadOnlySpan<Matrix3x2> bones, Span<SKPoint> places)
    {
        int pull = 0;
        for (int vertex = 0; vertex < pullEnds.Length; vertex++)
        {
            float x = 0;
            float y = 0;
            for (int end = pullEnds[vertex]; pull < end; pull++)
            {
                ref readonly VertexPull by = ref pulls[pull];
                ref readonly Matrix3x2 bone = ref bones[by.Bone];
                x += by.X * bone.M11 + by.Y * bone.M21 + by.Weight * bone.M31;
                y += by.X * bone.M12 + by.Y * bone.M22 + by.Weight * bone.M32;
            }
            places[vertex] = new SKPoint(x, y);
        }
    }
}

/// <summary>How one bone moves one corner.</summary>
/// <param name="X">The corner's place relative to the bone, already times the weight; so is <paramref name="Y"/>.</param>
internal readonly record struct VertexPull(int Bone, float X, float Y, float Weight);

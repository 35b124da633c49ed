using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// A picture in a slot: a mesh whose vertices follow one or more bones. A simple region has four vertices on the same bone.
/// </summary>
internal sealed class SkeletonAttachment(Texture page, SKPoint[] texture, ushort[] triangles, VertexPull[] pulls, int[] pullEnds)
{
    public Texture Page => page;

    /// <summary>The position of each vertex on the page, in pixels.</summary>
    public SKPoint[] Texture => texture;

    public ushort[] Triangles => triangles;

    /// <summary>Calculates the positions of the vertices in the skeleton's coordinates.</summary>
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

/// <summary>The influence of one bone on one vertex.</summary>
/// <param name="X">The position of the vertex relative to the bone, multiplied with the weight; the same for <paramref name="Y"/>.</param>
internal readonly record struct VertexPull(int Bone, float X, float Y, float Weight);

using System.Text;

namespace VEM.ContentBuilding.Items;

/// <summary>Outlines that are easier to calculate than to write down.</summary>
static class Outline
{
    /// <summary>A star with the given number of points, one of which points up. Equal radii make it a regular polygon.</summary>
    public static string Star(float x, float y, float outer, float inner, int points = 5)
    {
        var path = new StringBuilder();
        for (int corner = 0; corner < points * 2; corner++)
        {
            float radius = corner % 2 == 0 ? outer : inner;
            var (sine, cosine) = MathF.SinCos(MathF.PI * corner / points);
            path.Append($"{(corner == 0 ? 'M' : 'L')}{x + radius * sine:0.##} {y - radius * cosine:0.##}");
        }
        return path.Append('Z').ToString();
    }

    /// <summary>A four-pointed star with concave sides.</summary>
    public static string Sparkle(float x, float y, float size)
    {
        float waist = size * 0.16f;
        return $"M{x} {y - size}Q{x + waist} {y - waist} {x + size} {y}Q{x + waist} {y + waist} {x} {y + size}"
            + $"Q{x - waist} {y + waist} {x - size} {y}Q{x - waist} {y - waist} {x} {y - size}Z";
    }

    public static string Disc(float x, float y, float radius) => Oval(x, y, radius, radius);

    public static string Oval(float x, float y, float width, float height) =>
        $"M{x - width} {y}A{width} {height} 0 1 1 {x + width} {y}A{width} {height} 0 1 1 {x - width} {y}Z";

    public static string Box(float x, float y, float width, float height, float round = 0) =>
        $"M{x + round} {y}H{x + width - round}Q{x + width} {y} {x + width} {y + round}V{y + height - round}"
        + $"Q{x + width} {y + height} {x + width - round} {y + height}H{x + round}"
        + $"Q{x} {y + height} {x} {y + height - round}V{y + round}Q{x} {y} {x + round} {y}Z";
}

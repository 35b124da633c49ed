using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace VEM.ContentBuilding;

/// <summary>A hand-written SVG drawing. Its size in units is its size on the stage.</summary>
public sealed class SvgPicture
{
    /// <summary>Pictures up to this size are drawn with two pixels per unit, so that they stay sharp in larger windows.</summary>
    const float LargestDense = 512;

    readonly string svg;

    SvgPicture(string svg)
    {
        this.svg = svg;
        using var reader = XmlReader.Create(new StringReader(svg), new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        float[] view = Numbers(reader["viewBox"]);
        float width = Numbers(reader["width"]) is [var w] ? w : view[2];
        float height = Numbers(reader["height"]) is [var h] ? h : view[3];
        Density =
            Numbers(reader["data-density"]) is [var d] ? d
            : Math.Max(width, height) <= LargestDense ? 2
            : 1;
        if (Numbers(reader["data-border"]) is [var left, var top, var right, var bottom])
            Border = new SKRect(left, top, right, bottom);
    }

    /// <summary>Pixels per unit.</summary>
    public float Density { get; }

    /// <summary>The edges of a nine-slice picture, in units.</summary>
    public SKRect Border { get; }

    public static SvgPicture Read(string file) => new(File.ReadAllText(file));

    public SKImage Draw() => SvgPainter.Draw(svg, Density);

    static float[] Numbers(string? text) =>
        text is null
            ? []
            :
            [
                .. text.Replace("px", "")
                    .Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
                    .Select(number => float.Parse(number, CultureInfo.InvariantCulture)),
            ];
}

using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace VEM.ContentBuilding;

/// <summary>A hand-written drawing. Its size in units is its size on the stage; attributes of its root tell the rest.</summary>
sealed class SvgPicture
{
    /// <summary>Up to this size a picture is drawn with two pixels for each unit, so that it stays crisp in larger windows.</summary>
    const float LargestDense = 512;

    readonly string svg;
    readonly float density;
    readonly SKRect border;

    SvgPicture(string svg)
    {
        this.svg = svg;
        using var reader = XmlReader.Create(new StringReader(svg), new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        float[] view = Numbers(reader["viewBox"]);
        float width = Numbers(reader["width"]) is [var w] ? w : view[2];
        float height = Numbers(reader["height"]) is [var h] ? h : view[3];
        density =
            Numbers(reader["data-density"]) is [var d] ? d
            : Math.Max(width, height) <= LargestDense ? 2
            : 1;
        if (Numbers(reader["data-border"]) is [var left, var top, var right, var bottom])
            border = new SKRect(left, top, right, bottom);
    }

    public static SvgPicture Read(string file) => new(File.ReadAllText(file));

    public FinishedFile Draw()
    {
        using SKImage image = SvgPainter.Draw(svg, density);
        return FinishedFile.Picture(image, density, border);
    }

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

using System.Text.Json;
using SkiaSharp;
using VEM.ContentBuilding.Drawing;

namespace VEM.ContentBuilding.Rig;

/// <summary>A part's place on the page, in pixels, and the area of the drawing that it shows.</summary>
readonly record struct AtlasRegion(int X, int Y, int Width, int Height, SKRect Area);

/// <summary>The texture page on which all parts of a figure are packed.</summary>
sealed class Atlas
{
    const int PageSize = 2048;
    const int WidthStep = 32;

    // Wide enough that neighbours don't bleed into each other when the page is scaled down.
    const int Gap = 4;
    const float Fade = 46;

    readonly Figure figure;

    Atlas(Figure figure, float scale, Dictionary<FigurePart, AtlasRegion> regions, int width, int height)
    {
        this.figure = figure;
        Scale = scale;
        Regions = regions;
        Width = width;
        Height = height;
    }

    /// <summary>Pixels per unit of the drawing.</summary>
    public float Scale { get; }
    public IReadOnlyDictionary<FigurePart, AtlasRegion> Regions { get; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>Packs a figure at the largest scale, up to a limit, at which it fits on one page.</summary>
    public static Atlas Pack(Figure figure, float limit)
    {
        for (float scale = limit; ; scale *= 0.97f)
        {
            if (TryPack(figure, scale, PageSize) is not null)
                return Smallest(figure, scale);
        }
    }

    /// <summary>Empty areas of a page take as much memory as its parts, so this tries all widths and takes the smallest page.</summary>
    static Atlas Smallest(Figure figure, float scale) =>
        Enumerable
            .Range(1, PageSize / WidthStep)
            .Select(steps => TryPack(figure, scale, steps * WidthStep))
            .OfType<Atlas>()
            .MinBy(atlas => atlas.Width * atlas.Height)!;

    static float ScaleOf(FigurePart part, float scale) => part.Place.Soft ? scale / 2 : scale;

    static Atlas? TryPack(Figure figure, float pageScale, int pageWidth)
    {
        var packer = new Packer(pageWidth, PageSize);
        var regions = new Dictionary<FigurePart, AtlasRegion>();
        foreach (FigurePart part in figure.Parts.OrderByDescending(p => p.Area.Height * ScaleOf(p, 1)))
        {
            float scale = ScaleOf(part, pageScale);
            // The edges of a drawing are soft. Without a pixel more on each side, its mesh would cut them off in steps.
            SKRect area = SKRect.Inflate(part.Area, 1 / scale, 1 / scale);
            area.Bottom = Math.Min(area.Bottom, figure.Bottom);
            if (area.Height <= 0)
                continue;
            int width = (int)MathF.Ceiling(area.Width * scale),
                height = (int)MathF.Ceiling(area.Height * scale);
            if (packer.Place(width + 2 * Gap, height + 2 * Gap) is not { } place)
                return null;
            // The region is rounded up to whole pixels, so it shows slightly more than the part.
            area = SKRect.Create(area.Left, area.Top, width / scale, height / scale);
            regions.Add(part, new AtlasRegion(place.X + Gap, place.Y + Gap, width, height, area));
        }
        return new Atlas(figure, pageScale, regions, pageWidth, (packer.Used + 3) & ~3);
    }

    public SKImage Paint()
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        SKCanvas canvas = surface.Canvas;
        foreach ((FigurePart part, AtlasRegion region) in Regions)
        {
            canvas.Save();
            canvas.ClipRect(SKRect.Create(region.X, region.Y, region.Width, region.Height));
            canvas.Translate(region.X, region.Y);
            canvas.Scale(ScaleOf(part, Scale));
            canvas.Translate(-region.Area.Left, -region.Area.Top);
            canvas.DrawPicture(part.Picture);
            if (part.Area.Bottom > figure.Bottom - Fade)
                FadeOut(canvas, region.Area);
            canvas.Restore();
        }
        return surface.Snapshot();
    }

    /// <summary>Fades out what reaches the lower end of the drawing, instead of cutting it off.</summary>
    void FadeOut(SKCanvas canvas, SKRect area)
    {
        using SKShader shader = Sheet.Gradient(figure.Bottom - Fade, figure.Bottom, SKColors.Black, SKColors.Transparent);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawRect(new SKRect(area.Left, figure.Bottom - Fade, area.Right, figure.Bottom + 2), paint);
    }

    /// <summary>The text of the <c>.atlas</c> file.</summary>
    public byte[] Describe(string page, bool shared)
    {
        var regions = Regions.ToDictionary(
            r => RegionName(r.Key),
            r => new
            {
                page = 0,
                x = r.Value.X,
                y = r.Value.Y,
                width = r.Value.Width,
                height = r.Value.Height,
                scale = ScaleOf(r.Key, Scale),
            }
        );
        return JsonSerializer.SerializeToUtf8Bytes(
            new
            {
                pages = new[] { page },
                shared,
                regions,
            }
        );
    }

    public static string RegionName(FigurePart part) => part.Place.Skin == Figure.AllSkins ? part.Name : $"{part.Place.Skin}/{part.Name}";
}

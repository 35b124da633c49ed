using SkiaSharp;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>A file in the format that the game reads, with its details for the catalogue.</summary>
sealed record FinishedFile(byte[] Data)
{
    public int Width { get; init; }
    public int Height { get; init; }
    public float PixelsPerUnit { get; init; } = 1;
    public SKRect Border { get; init; }

    public static FinishedFile Picture(string key, SKImage image, float pixelsPerUnit = 1, SKRect border = default, bool isDense = false) =>
        new(
            Source.IsDownloaded(key)
                ? PictureEncoder.Encode(image, isDense || pixelsPerUnit > 1, isSliced: border != default)
                : PackedPicture.Pack(image)
        )
        {
            Width = image.Width,
            Height = image.Height,
            PixelsPerUnit = pixelsPerUnit,
            Border = border,
        };

    public AssetLocation Describe(string key) =>
        new(key, 0, Data.Length)
        {
            Width = Width,
            Height = Height,
            PixelsPerUnit = PixelsPerUnit,
            Border = Border,
        };
}

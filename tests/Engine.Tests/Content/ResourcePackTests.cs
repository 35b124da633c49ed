/*
 * Writes a small resource pack to a temporary file, opens it again and checks how Load picks a
 * resource by its path without extension together with the requested type.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class ResourcePackTests
{
    [Fact]
    public void Resources_are_found_by_path_and_type()
    {
        using var folder = new TestFolder();
        using var drawing = new SKBitmap(new SKImageInfo(3, 2, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        drawing.Erase(new SKColor(255, 0, 255, 128));
        byte[][] files = ["<Window/>"u8.ToArray(), PackedPicture.Pack(SKImage.FromBitmap(drawing))];
        // The order must match that of the files. Both paths differ only in their extension, so
        // the type alone decides between them.
        AssetLocation[] assets =
        [
            new("Kit/Window.prefab", 0, files[0].Length),
            new("Kit/Window.png", 0, files[1].Length)
            {
                Width = 3,
                Height = 2,
                PixelsPerUnit = 2,
                Border = new SKRect(1, 0, 1, 0),
            },
        ];
        // The stream is closed before the pack opens the same file.
        using (FileStream stream = File.Create(folder["pack"]))
            ResourcePack.Write(stream, assets, files);

        using var pack = new ResourcePack(folder["pack"]);
        Sprite window = pack.Load<Sprite>("Kit/Window")!;
        // With 2 pixels per unit, 3 x 2 pixels become 1.5 x 1 units.
        Assert.Equal(("Window", 1.5f, 1, new SKRect(1, 0, 1, 0)), (window.Name, window.Size.X, window.Size.Y, window.Border));
        using SKBitmap pixels = SKBitmap.FromImage(window.Image);
        Assert.Equal(new SKColor(255, 0, 255, 128), pixels.GetPixel(2, 1));
        // A repeated load returns the same sprite.
        Assert.Same(window, pack.Load<Sprite>("Kit/Window"));
        Assert.Equal("<Window/>", pack.Load<string>("Kit/Window"));
        Assert.Null(pack.Load<Sprite>("Kit/Door"));
    }
}

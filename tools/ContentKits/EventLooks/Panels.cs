using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.Items;

namespace VEM.ContentBuilding.EventLooks;

/// <summary>Draws the pictures on the rows of stages.</summary>
static class Panels
{
    public const string Folder = $"{Tables.Bundles}/Sprites/EventQuest";

    const float Density = 1.5f;

    /// <summary>The height of the visible part of an enemy, as a multiple of its face's size.</summary>
    const float Reach = 1.25f;

    /// <summary>The fraction of the bust's width over which each side fades out.</summary>
    const float Fade = 0.14f;

    static readonly SKSize row = new(620, 176);
    static readonly SKSize bust = new(260, 176);
    static readonly SKSize arrival = new(600, 300);
    static readonly SKSize counted = new(130, 130);
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    static readonly string code = CodeFingerprint.Of(typeof(Panels));

    /// <summary>A strip of a picture, across its whole width.</summary>
    public static ContentPiece Strip(string name, Painting place, float top) => Cut($"PanelBG/{name}", place, top, row, density: 1);

    /// <summary>The row of a guerrilla boss. Its popup shows it too.</summary>
    public static ContentPiece Arrival(int look, Painting scene) =>
        Cut($"StampedeEvent/guerrillaboss_img_{look}", scene, top: 30, arrival, Density);

    /// <summary>The thing that an event collects: a single one for the player's count, and a heap for the count of all players.</summary>
    public static ContentPiece[] Counted(string thing, Shelf shelf) =>
        [
            Things($"{thing}_B", thing, shelf, SKRect.Create(counted)),
            Things(
                $"{thing}_A",
                thing,
                shelf,
                SKRect.Create(-10, 2, 88, 88),
                SKRect.Create(52, 2, 88, 88),
                SKRect.Create(13, 26, 104, 104)
            ),
        ];

    static ContentPiece Things(string name, string thing, Shelf shelf, params SKRect[] places) =>
        Piece($"eventItem/{name}", $"{Tables.Code} {shelf.Fingerprint(thing)}", counted, Density, canvas =>
        {
            using SKImage image = shelf.Draw(thing, (int)(counted.Width * Density));
            foreach (SKRect place in places)
                canvas.DrawImage(image, place, smooth);
        });

    static ContentPiece Cut(string name, Painting place, float top, SKSize size, float density) =>
        Piece(name, $"{top} {place.Sources}", size, density, canvas =>
        {
            SKImage picture = place.Picture.Value;
            SKRect seen = SKRect.Create(0, top, picture.Width, picture.Width * size.Height / size.Width);
            canvas.DrawImage(picture, seen, SKRect.Create(size), smooth);
        });

    public static ContentPiece Frame(string name, string svg) => Piece($"PanelBG/{name}", svg, row, Density, canvas =>
        {
            using SKImage frame = SvgPainter.Draw(svg, Density);
            canvas.DrawImage(frame, SKRect.Create(row), SKSamplingOptions.Default);
        });

    /// <summary>The head of an enemy on a transparent background.</summary>
    public static ContentPiece Bust(string name, EnemySource source, string folder = "CampBoss") =>
        Piece($"{folder}/{name}", $"{CodeFingerprint.Of(typeof(EnemyKit))} {SkeletonPack.Code} {source.Recipe}", bust, Density, canvas =>
        {
            Enemy enemy = source.Enemy.Value;
            SKRect face = enemy.Drawing.Face;
            canvas.Save();
            canvas.Translate(bust.Width / 2, bust.Height / 2);
            canvas.Scale(bust.Height / (face.Height * Reach));
            canvas.Translate(-face.MidX, -face.MidY);
            lock (source)
                enemy.Draw(canvas);
            canvas.Restore();
            FadeSides(canvas);
        });

    static void FadeSides(SKCanvas canvas)
    {
        using var shader = SKShader.CreateLinearGradient(
            default,
            new SKPoint(bust.Width, 0),
            [SKColors.Transparent, SKColors.Black, SKColors.Black, SKColors.Transparent],
            [0, Fade, 1 - Fade, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(paint);
    }

    static ContentPiece Piece(string name, string sources, SKSize size, float density, Action<SKCanvas> paint) =>
        new($"{Folder}/{name}.png", $"{code} {sources}", () =>
        {
            using SKSurface surface = SKSurface.Create(new SKImageInfo((int)(size.Width * density), (int)(size.Height * density)));
            surface.Canvas.Scale(density);
            paint(surface.Canvas);
            using SKImage image = surface.Snapshot();
            return image.Png();
        }) { PixelsPerUnit = density };
}

using System.Text.Json.Serialization;
using VEM.ContentBuilding.Cutins;
using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.Sceneries;

namespace VEM.ContentBuilding.Stills;

/// <summary>Makes each recipe of <c>Recipes/Stills</c> into the picture that a story and the album show, and its thumbnail.</summary>
public sealed class StillKit : IContentKit
{
    const string Folder = "Assets/AssetBundles/Sprites/PictureBook/Still";

    static readonly SKImageInfo thumbnailSize = new(320, 180);
    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };
    internal static readonly string Code = string.Join(
        ' ',
        ((Type[])[typeof(StillKit), typeof(CutinKit), typeof(PortraitKit), typeof(EnemyKit), typeof(SceneryKit)])
            .Select(CodeFingerprint.Of)
            .Append(SkeletonPack.Code)
    );

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        var painter = new StillPainter(contentFolder);
        foreach (Still still in JsonSerializer.Deserialize<Still[]>(RecipeFolder.Read(contentFolder, "Stills"), options)!)
        {
            string fingerprint = $"{Code} {painter.SourcesOf(still)}";
            var picture = new Lazy<SKImage>(() => painter.Paint(still));
            yield return new ContentPiece($"{Folder}/{still.Id}.png", fingerprint, () => picture.Value.Png());
            yield return new ContentPiece($"{Folder}/Thumb/{still.Id}.png", fingerprint, () => Shrink(picture.Value));
        }
    }

    static byte[] Shrink(SKImage picture)
    {
        using SKSurface surface = SKSurface.Create(thumbnailSize);
        surface.Canvas.DrawImage(picture, thumbnailSize.Rect, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using SKImage image = surface.Snapshot();
        return image.Png();
    }
}

using VEM.ContentBuilding.Items;
using VEM.ContentBuilding.Stills;
using Layers = VEM.ContentBuilding.Items.Layers;

namespace VEM.ContentBuilding.EventLooks;

/// <summary>Makes the banners that show people, and the notices with these banners.</summary>
public sealed class CastKit : IContentKit
{
    const string Air = "#fff2d0";

    static readonly string code = CodeFingerprint.Of(typeof(CastKit));

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        var (painter, shelf) = (new StillPainter(contentFolder), new Shelf(contentFolder));
        ILookup<string, NoticeRecipe> notices = Tables.Read<NoticeRecipe[]>(contentFolder, "Notices").ToLookup(notice => notice.Banner);
        foreach (BannerRecipe banner in Tables.Read<BannerRecipe[]>(contentFolder, "Banners"))
        {
            if (banner.Cast is not { } listed)
                continue;
            Still.Figure[] cast = listed.Deserialize<Still.Figure[]>(JsonSerializerOptions.Web)!;
            var layers = new Layers(contentFolder, banner.Layers);
            Painting people = Painting.Of(new Still(0, Air, "#ffffff", [new([], cast)]), painter);
            var scene = new Lazy<SKImage>(() => Together(layers, people));
            string sources = $"{code} {layers.Fingerprint} {people.Sources}";
            foreach (ContentPiece piece in BannerKit.Pieces(banner, shelf, scene, sources))
                yield return piece;
            foreach (NoticeRecipe notice in notices[banner.Name])
                yield return NoticeKit.Piece(notice, banner, shelf, scene, sources);
        }
    }

    static SKImage Together(Layers layers, Painting people)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(SceneKit.Stage.Width, SceneKit.Stage.Height));
        using SKImage place = layers.Draw(SceneKit.Stage.Width, SceneKit.Stage.Height);
        surface.Canvas.DrawImage(place, 0, 0, SKSamplingOptions.Default);
        surface.Canvas.DrawImage(people.Picture.Value, 0, 0, SKSamplingOptions.Default);
        return surface.Snapshot();
    }
}

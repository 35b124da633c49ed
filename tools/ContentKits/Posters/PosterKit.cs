using VEM.ContentBuilding.Cutins;

namespace VEM.ContentBuilding.Posters;

/// <summary>Makes each gacha's logo, and the picture of its characters in action.</summary>
public sealed class PosterKit : IContentKit
{
    const string Folder = "Assets/AssetBundles/Sprites/Gacha/Bg/";

    /// <summary>Pixels per unit, so that they are sharp on a screen of 1920 x 1080.</summary>
    const float Density = 1.5f;
    const float HaloWidth = 9;

    static readonly SKSize size = new(900, 720);
    static readonly string code = string.Join(
        ' ',
        ((Type[])[typeof(PosterKit), typeof(CutinKit), typeof(PortraitKit)]).Select(CodeFingerprint.Of).Append(SkeletonPack.Code)
    );

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        (CutinTable cutins, Parts parts) = (CutinTable.Read(contentFolder), Parts.Read(contentFolder));
        Dictionary<int, Performer> performers = CharacterRecipes
            .Read(contentFolder)
            .Characters.ToDictionary(who => who.Id, who => cutins.Of(who) with { Depth = Performer.CalmDepth });
        string blankLogo = File.ReadAllText(Path.Combine(contentFolder, "Recipes", "Posters", "Logo.svg"));
        foreach (
            Poster poster in JsonSerializer.Deserialize<Poster[]>(RecipeFolder.Read(contentFolder, "Posters"), JsonSerializerOptions.Web)!
        )
        {
            string logo = poster.Logo.Aggregate(blankLogo, (svg, place) => svg.Replace($"{{{place.Key}}}", place.Value));
            yield return new ContentPiece($"{Folder}{poster.Name}_logo.png", $"{code} {logo}", () => SvgPainter.Png(logo, Density))
            {
                PixelsPerUnit = Density,
            };
            Performer[] cast = [.. poster.Cast.Select(actor => performers[actor.Who])];
            string fingerprint = $"{code} {JsonSerializer.Serialize((object[])[poster.Cast, cast, cutins.Skeletons, parts])}";
            yield return new ContentPiece($"{Folder}{poster.Name}_front.png", fingerprint, () => Draw(poster, cast, cutins, parts))
            {
                PixelsPerUnit = Density,
            };
        }
    }

    static byte[] Draw(Poster poster, Performer[] cast, CutinTable cutins, Parts parts)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo((int)(size.Width * Density), (int)(size.Height * Density)));
        // It separates each figure from those behind her.
        using var halo = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 0, HaloWidth, HaloWidth, SKColors.White) };
        SKCanvas canvas = surface.Canvas;
        canvas.Scale(Density);
        foreach ((Poster.Actor actor, Performer performer) in poster.Cast.Zip(cast))
        {
            using var stage = new Stage(CutinKit.Pack("bc", performer, cutins, parts, Density).Files);
            canvas.SaveLayer(halo);
            canvas.Translate(actor.X, actor.Y);
            canvas.Scale(actor.Zoom);
            stage.DrawRoot(canvas, Figure.AllSkins, actor.Time, actor.Animation);
            canvas.Restore();
        }
        FadeRightEdge(canvas);
        using SKImage image = surface.Snapshot();
        return image.Png();
    }

    /// <summary>The picture is narrower than the stage, and a weapon's trail must not be cut off at its edge.</summary>
    static void FadeRightEdge(SKCanvas canvas)
    {
        using var fade = SKShader.CreateLinearGradient(
            new SKPoint(size.Width * 0.88f, 0),
            new SKPoint(size.Width, 0),
            [SKColors.White, SKColors.Transparent],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(paint);
    }
}

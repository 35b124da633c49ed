/*
 * Turns the raid table into pieces for each boss: its pictures, with the enemy painted between two
 * drawings, and the skeleton of its button. Pieces matches pictures and enemies to the bosses by
 * id. PictureOf reads and colours the drawings when the piece is created, but leaves the painting
 * to a function inside the piece. Each fingerprint starts with the shared code string and ends
 * with the enemy's recipe.
 */
using VEM.ContentBuilding.Enemies;

namespace VEM.ContentBuilding.Raids;

/// <summary>Makes the pictures of an enemy for a raid's screens, and the skeleton of its button on the map.</summary>
public sealed class RaidKit : IContentKit
{
    const string Sprites = "Assets/AssetBundles/Sprites";
    const float ButtonDensity = 1.2f;

    static readonly string code = $"{CodeFingerprint.Of(typeof(RaidKit))} {CodeFingerprint.Of(typeof(EnemyKit))} {SkeletonPack.Code}";

    /// <summary>The animation of the enemy for each animation of a button.</summary>
    static readonly Dictionary<string, string> cuts = new()
    {
        ["cut_01"] = "wait",
        ["cut_02"] = "attack",
        ["cut_03"] = "wait_1",
    };

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        RaidPictureTable book = JsonSerializer.Deserialize<RaidPictureTable>(
            RecipeFolder.Read(contentFolder, "Raids"),
            JsonSerializerOptions.Web
        )!;
        // Enemy ids must be unique and each boss of the table needs an enemy with its id, or this
        // join throws.
        Dictionary<int, EnemySource> enemies = EnemyKit.Sources(contentFolder).ToDictionary(enemy => enemy.Id);
        // A picture without a Boss takes the id it is compared with and so matches each boss; one
        // with Boss 7 matches boss 7 but not boss 9.
        return book.Bosses.SelectMany(boss =>
            book.Pictures.Where(picture => (picture.Boss ?? boss.Id) == boss.Id)
                .Select(picture => PictureOf(picture, enemies[boss.Id], name => boss.Colorize(Drawing(name))))
                .Concat(ButtonOf(enemies[boss.Id]))
        );

        string Drawing(string name) => File.ReadAllText(Path.Combine(contentFolder, "Recipes", "Raids", $"{name}.svg"));
    }

    static ContentPiece[] ButtonOf(EnemySource enemy)
    {
        var pack = new SkeletonPack($"event_boss_btn_ch_{enemy.Id}", () =>
        {
            SkeletonSource inBattle = enemy.Enemy.Value.Skeleton(ButtonDensity);
            // Replaces the whole set, so animations of the battle skeleton that cuts doesn't name
            // are left out.
            return inBattle with { Animations = cuts.ToDictionary(cut => cut.Key, cut => inBattle.Animations[cut.Value]) };
        });
        return pack.Pieces($"{Sprites}/WorldRaidEvent/Button/general/{enemy.Id}/", $"{code} {enemy.Recipe}");
    }

    static ContentPiece PictureOf(RaidPictureTable.Picture picture, EnemySource enemy, Func<string, string> drawing)
    {
        (string ground, string? cover) = (drawing(picture.Ground), picture.Cover is { } name ? drawing(name) : null);
        // A picture for several bosses needs {id} in its key, or they would share one path. For
        // enemy 12, "Event/{id}/bg" ends in Event/12/bg.png.
        string key = $"{Sprites}/{picture.Key.Replace("{id}", $"{enemy.Id}")}.png";
        return new ContentPiece(key, $"{code} {picture} {ground} {cover} {enemy.Recipe}", () => Paint(picture, enemy, ground, cover));
    }

    static byte[] Paint(RaidPictureTable.Picture picture, EnemySource enemy, string ground, string? cover)
    {
        using SKImage behind = SvgPainter.Draw(ground);
        using SKImage? before = cover is null ? null : SvgPainter.Draw(cover);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(behind.Width, behind.Height));
        SKCanvas canvas = surface.Canvas;
        canvas.DrawImage(behind, 0, 0, SKSamplingOptions.Default);
        if (picture.Zoom > 0)
        {
            // Scales first, then moves, so that the enemy's origin lands on X, Y: with zoom 0.5 at
            // 200, 300, its point 10, -40 comes to 205, 280. The reset afterwards keeps the cover
            // unscaled.
            canvas.SetMatrix(SKMatrix.CreateScaleTranslation(picture.Zoom, picture.Zoom, picture.X, picture.Y));
            enemy.Enemy.Value.Draw(canvas);
            canvas.ResetMatrix();
        }
        if (before is not null)
            canvas.DrawImage(before, 0, 0, SKSamplingOptions.Default);
        using SKImage image = surface.Snapshot();
        return image.Png();
    }
}

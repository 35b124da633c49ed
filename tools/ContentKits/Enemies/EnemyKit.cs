namespace VEM.ContentBuilding.Enemies;

/// <summary>Makes the battle skeleton and the thumbnails of every drawing in <c>Recipes/Enemies</c>.</summary>
public sealed class EnemyKit : IContentKit
{
    const string Bundles = "Assets/AssetBundles";
    const int FirstBoss = 3100001;

    /// <summary>Pixels per unit of the drawing. The camera gets close to a boss.</summary>
    const float Density = 2,
        BossDensity = 2.8f;

    public IEnumerable<ContentPiece> Pieces(string contentFolder) => Sources(contentFolder).SelectMany(Pieces);

    /// <summary>Ordered by id.</summary>
    public static IEnumerable<EnemySource> Sources(string contentFolder)
    {
        string folder = Path.Combine(contentFolder, "Recipes", "Enemies"),
            parts = File.ReadAllText(Path.Combine(folder, "Parts.svg")),
            motions = RecipeFolder.Read(contentFolder, "Enemies");
        foreach (string file in Directory.GetFiles(folder, "*-*.svg").Order(StringComparer.Ordinal))
        {
            string svg = File.ReadAllText(file),
                name = Path.GetFileName(file);
            yield return new EnemySource(int.Parse(name.Split('-')[0]), $"{svg} {parts} {motions}", new(Ink));

            Enemy Ink()
            {
                try
                {
                    return new Enemy(new EnemyDrawing(svg, parts), Motions.Read(motions));
                }
                catch (Exception error) when (error is InvalidDataException or FormatException or System.Xml.XmlException)
                {
                    throw new InvalidDataException($"Recipes/Enemies/{name}: {error.Message}");
                }
            }
        }
    }

    static IEnumerable<ContentPiece> Pieces(EnemySource source)
    {
        (int id, string recipe, Lazy<Enemy> enemy) = source;
        string fingerprint = $"{CodeFingerprint.Of(typeof(EnemyKit))} {SkeletonPack.Code} {recipe}";
        var skeleton = new SkeletonPack($"ch_{id}_m1", () => enemy.Value.Skeleton(id >= FirstBoss ? BossDensity : Density));
        return
        [
            .. skeleton.Pieces($"{Bundles}/Characters/HighQuality/general/ch_{id}/", fingerprint),
            .. Thumbnail.All.Select(cut => new ContentPiece($"{Bundles}/Sprites/Chara/{cut.Folder}/enemy_{id}.png", fingerprint, () =>
                cut.Draw(enemy.Value)
            )
            {
                PixelsPerUnit = Thumbnail.Density,
            }),
        ];
    }
}

/// <param name="Recipe">All texts from which it is made.</param>
public sealed record EnemySource(int Id, string Recipe, Lazy<Enemy> Enemy);

using System.Text.RegularExpressions;
using SkiaSharp;
using VEM.ContentBuilding;
using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.Preview;

// Shows what the kits make of their recipes, without building the rest. Run it in the project's folder.
const string Content = "content";
if (args is not [var kind and ("characters" or "enemies" or "pictures" or "sounds"), var pattern, var target, .. var options])
{
    Console.Error.WriteLine(
        """
        pictures PATTERN FILE.png      finished pictures by their keys, such as bg_02.png or L/enemy
        enemies PATTERN FILE.png       whole enemies by their ids, such as 31 or .
        sounds PATTERN FOLDER          music, effects and voices by their names, with measurements
        characters PATTERN FILE.png    by their ids or names in Latin letters, with any of
            view=sheet                 or whole, arms, bust, head, card, faces, frames, poses, small
            form=2 face=face2 weapon=weapon_1 motion=battle times=0,0.5
        """
    );
    return 2;
}
var wanted = new Regex(pattern);
try
{
    if (kind == "characters")
        new Characters(Content, options.ToDictionary(option => option.Split('=')[0], option => option.Split('=')[^1])).Save(target, wanted);
    else if (kind == "sounds")
        new Sounds(Content, target).Save(wanted);
    else
        ContactSheet.Save(target, [.. kind == "enemies" ? Enemies() : Pictures()]);
    return 0;
}
catch (Exception error) when (error is AggregateException or ArgumentException or InvalidDataException or KeyNotFoundException)
{
    // Whoever writes a recipe reads what is wrong with it, and not where in the kits' code it showed.
    IEnumerable<Exception> causes = error is AggregateException all ? all.Flatten().InnerExceptions : [error];
    foreach (string message in causes.Select(Explain).Distinct())
        Console.Error.WriteLine(message);
    return 1;
}

static string Explain(Exception cause) =>
    cause is KeyNotFoundException ? $"{cause.Message} Perhaps a word of its recipe is misspelt." : cause.Message;

IEnumerable<SKImage> Pictures() =>
    Kits
        .All.SelectMany(kit => kit.Pieces(Content))
        .Where(piece => piece.Key.EndsWith(".png") && wanted.IsMatch(piece.Key))
        .Select(piece => SKImage.FromEncodedData(piece.Make()));

IEnumerable<SKImage> Enemies()
{
    const float Zoom = 1.5f;
    Enemy[] chosen = [.. EnemyKit.Sources(Content).Where(source => wanted.IsMatch($"{source.Id}")).Select(source => source.Enemy.Value)];
    SKRect frame = SKRect.Inflate(chosen.Select(enemy => enemy.Body).Aggregate(SKRect.Empty, SKRect.Union), 10, 14);
    return chosen.Select(enemy => ContactSheet.Cell((int)(frame.Width * Zoom), (int)(frame.Height * Zoom), canvas =>
        {
            canvas.Scale(Zoom);
            canvas.Translate(-frame.Left, -frame.Top);
            enemy.Draw(canvas);
        }));
}

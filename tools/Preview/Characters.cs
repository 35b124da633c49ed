using System.Globalization;
using System.Text.RegularExpressions;
using SkiaSharp;
using VEM.ContentBuilding.Cutins;
using VEM.ContentBuilding.Portraits;
using VEM.ContentBuilding.Rig;
using VEM.ContentBuilding.SmallFigures;

namespace VEM.ContentBuilding.Preview;

/// <summary>Draws characters, sisters and guides as the game will.</summary>
sealed class Characters(string contentFolder, Dictionary<string, string> options)
{
    /// <summary>The animations of the view "poses": ready, strike, special and victory.</summary>
    static readonly string[] cuts = ["cut_1", "cut_1", "cut_2", "wait_45F"];

    readonly CutinTable cutins = CutinTable.Read(contentFolder);
    readonly Parts parts = Parts.Read(contentFolder);
    readonly string name = options.GetValueOrDefault("view", "sheet");

    public void Save(string file, Regex wanted)
    {
        View view = View.Of(name);
        if (options.TryGetValue("times", out string? times))
            view = view with { Times = [.. times.Split(',').Select(time => float.Parse(time, CultureInfo.InvariantCulture))] };
        CharacterRecipes table = CharacterRecipes.Read(contentFolder);
        // Only those who can join a team have poses and small figures.
        CharacterRecipe[] all = name is "poses" or "small"
            ? [.. table.Characters]
            : [.. table.Characters, .. table.Sisters, .. table.Guides];
        IEnumerable<SKImage> cells = all.Where(who => wanted.IsMatch($"{who.Id} {who.Romaji}"))
            .AsParallel()
            .AsOrdered()
            // Small figures only show the first form.
            .Select(who => Option("form", "1") == "2" && name != "small" ? who.Evolve() : who)
            .SelectMany(who => Draw(who, view));
        ContactSheet.Save(file, [.. cells], view.Columns);
    }

    SKImage[] Draw(CharacterRecipe who, View view)
    {
        try
        {
            return name switch
            {
                "poses" => Poses(who, view),
                "small" => Small(who, view),
                _ => Portrait(who, view),
            };
        }
        catch (Exception error) when (error is ArgumentException or InvalidDataException or KeyNotFoundException)
        {
            throw new InvalidDataException($"{who.Id} {who.Name}: {error.Message}", error);
        }
    }

    SKImage[] Portrait(CharacterRecipe who, View view)
    {
        using Stage figure = On(FigureArtist.Skeleton(who));
        return view.Cells(
            (canvas, time, number) =>
            {
                if (name == "card")
                {
                    Layer(canvas, Card.Draw(who), 250);
                    Layer(canvas, Motes.Draw(who, front: false), 840, "eff_1");
                }
                string face = name == "faces" ? $"face{number + 1}" : Option("face", "face1");
                figure.DrawFace(canvas, face, time, Option("motion", "wait"), Option("weapon", "weapon_0"));
                if (name == "card")
                    Layer(canvas, Motes.Draw(who, front: true), 840, "eff_1");
            }
        );
    }

    SKImage[] Poses(CharacterRecipe who, View view)
    {
        using var figure = new Stage(CutinKit.Pack("bc", cutins.Of(who), cutins, parts).Files);
        using SKImage backdrop = parts.Draw("Backdrop", who, density: 1);
        return view.Cells(
            (canvas, time, number) =>
            {
                canvas.DrawImage(backdrop, -backdrop.Width / 2f, -backdrop.Height / 2f, SKSamplingOptions.Default);
                figure.DrawRoot(canvas, Figure.AllSkins, time, cuts[number % cuts.Length]);
            }
        );
    }

    SKImage[] Small(CharacterRecipe who, View view)
    {
        using Stage figure = On(SmallFigureKit.Make(who));
        return view.Cells((canvas, time, _) => figure.DrawRoot(canvas, Figure.AllSkins, time, Option("motion", "stand")));
    }

    string Option(string option, string usual) => options.GetValueOrDefault(option, usual);

    static void Layer(SKCanvas canvas, SkeletonSource source, float down, params ReadOnlySpan<string> effects)
    {
        using Stage layer = On(source);
        canvas.Save();
        canvas.Translate(0, down);
        layer.DrawRoot(canvas, Figure.AllSkins, 1, ["wait", .. effects]);
        canvas.Restore();
    }

    static Stage On(SkeletonSource source) => new(new SkeletonPack("preview", () => source).Files);
}

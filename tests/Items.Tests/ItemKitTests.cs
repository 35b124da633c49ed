using System.Runtime.CompilerServices;
using Xunit;

namespace VEM.ContentBuilding.Items.Tests;

public class ItemKitTests
{
    [Fact]
    public void Every_thing_of_the_table_has_a_picture_of_its_own()
    {
        var pieces = new ItemKit().Pieces(ContentFolder()).Where(piece => piece.Key.Contains("/S/"));

        var alike = pieces
            .AsParallel()
            .GroupBy(piece => Convert.ToBase64String(piece.Make()), piece => Path.GetFileName(piece.Key))
            .Where(group => group.Count() > 1)
            .Select(group => string.Join(", ", group));

        Assert.Empty(alike);
    }

    [Fact]
    public void Every_scene_finds_its_layers()
    {
        Assert.NotEmpty(new SceneKit().Pieces(ContentFolder()));
    }

    static string ContentFolder([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../../content"));
}

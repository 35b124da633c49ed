using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.Items;
using VEM.ContentBuilding.Portraits;
using VEM.ContentBuilding.Rig;
using VEM.Harness;
using Xunit;

namespace VEM.ContentBuilding.Tests;

public sealed class ItemKitTests
{
    [Fact]
    public void Every_thing_of_the_table_has_a_picture_of_its_own()
    {
        var pieces = new ItemKit().Pieces(Project.Content).Where(piece => piece.Key.Contains("/S/"));

        var alike = pieces
            .AsParallel()
            .GroupBy(piece => Convert.ToBase64String(piece.Make()), piece => Path.GetFileName(piece.Key))
            .Where(group => group.Count() > 1)
            .Select(group => string.Join(", ", group));

        Assert.Empty(alike);
    }

    [Fact]
    public void Every_table_finds_what_it_names_and_no_picture_is_made_twice()
    {
        IEnumerable<string> keys = Kits.All.SelectMany(kit => kit.Pieces(Project.Content)).Select(piece => piece.Key);

        Assert.DoesNotContain(keys.CountBy(key => key), count => count.Value > 1);
    }

    [Fact]
    public void Pictures_of_people_and_enemies_are_made_anew_when_the_code_that_draws_figures_changes()
    {
        string[] artists = [CodeFingerprint.Of(typeof(PortraitKit)), CodeFingerprint.Of(typeof(EnemyKit))];

        IEnumerable<string> stale = Kits
            .All.SelectMany(kit => kit.Pieces(Project.Content))
            .Where(piece => artists.Any(piece.Fingerprint.Contains) && !piece.Fingerprint.Contains(SkeletonPack.Code))
            .Select(piece => piece.Key);

        Assert.Empty(stale);
    }
}

/*
 * Checks that the art made by the enemy and scenery kits covers what the battle tables ask for.
 * Named collects ids from the table files with a pattern, the kits' pieces are looked up by their
 * key, and each piece is made in memory and examined. The checks run in parallel, so making
 * different pieces at once must work.
 */
using System.Text.RegularExpressions;
using SkiaSharp;
using VEM.ContentBuilding.Enemies;
using VEM.ContentBuilding.Sceneries;
using VEM.Engine;
using VEM.Harness;
using Xunit;

namespace VEM.ContentBuilding.Tests;

public sealed class BattleArtTests
{
    [Fact]
    public void Every_enemy_of_the_world_has_a_skeleton_that_the_battle_can_play()
    {
        Dictionary<string, ContentPiece> pieces = new EnemyKit().Pieces(Project.Content).ToDictionary(piece => piece.Key);
        string[] ids = [.. Named("Enemies", @"""id"": (\d+)")];
        // Without this, a pattern that matches nothing would let the test pass with no enemy
        // checked.
        Assert.NotEmpty(ids);
        Parallel.ForEach(ids, id =>
        {
            // The skeleton, its atlas and its picture share this start of their keys. A missing
            // piece fails the lookup in the dictionary.
            string start = $"Assets/AssetBundles/Characters/HighQuality/general/ch_{id}/ch_{id}_m1";
            using SkeletonData figure = SkeletonData.Read(
                pieces[start + "_SkeletonData.asset"].Make(),
                SkeletonAtlas.Read(pieces[start + ".atlas"].Make(), _ => SKImage.FromEncodedData(pieces[start + ".png"].Make()))
            );
            Assert.All(["wait", "wait_1", "battle", "attack", "damage", "down"], name => Assert.NotNull(figure.FindAnimation(name)));
            Assert.All(["camera1", "camera2", "camera3", "boss_position"], name => Assert.NotNull(figure.FindBone(name)));
            // An attack must have exactly one event, named hit.
            Assert.Equal("hit", Assert.Single(figure.FindAnimation("attack")!.Events).Name);
        });
    }

    [Fact]
    public void Every_encounter_has_a_ground_whose_floor_leaves_no_hole()
    {
        Dictionary<string, ContentPiece> pieces = new SceneryKit().Pieces(Project.Content).ToDictionary(piece => piece.Key);
        string[] grounds = [.. Named("Encounters", @"""ground"": ""(\w+)""")];
        Assert.NotEmpty(grounds);
        Parallel.ForEach(grounds, ground =>
        {
            // The prefab is a file of the content folder, while the floor's picture is made by the
            // kit. Pixels run row by row from the top, so skipping half of them leaves the lower
            // half.
            Assert.True(File.Exists($"{Project.Content}/Assets/AssetBundles/Battle/BG/Prefab/HighQuality/{ground}.xml"), ground);
            using SKBitmap floor = SKBitmap.Decode(pieces[$"Assets/AssetBundles/Battle/BG/HighQuality/{ground}/Floor.png"].Make());
            // Nothing is behind the floor's lower half, so it must be opaque there. Only a thin line may be a little transparent where
            // tiles meet.
            Assert.True(floor.Pixels.Skip(floor.Width * floor.Height / 2).Min(pixel => pixel.Alpha) > 180, ground);
        });
    }

    /// <summary>
    /// Takes the pattern's first group from each match in the table's folder. An id that several
    /// files name is returned once.
    /// </summary>
    static IEnumerable<string> Named(string table, string pattern) =>
        Directory
            .GetFiles(Path.Combine(Project.Content, "World/Battle", table))
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), pattern))
            .Select(match => match.Groups[1].Value)
            .Distinct();
}

using System.Text.Json.Nodes;
using SkiaSharp;
using VEM.ContentBuilding.Portraits;
using VEM.ContentBuilding.Rig;
using VEM.Engine;
using VEM.Harness;
using Xunit;

namespace VEM.ContentBuilding.Tests;

public sealed class PortraitTests
{
    static readonly CharacterRecipes table = CharacterRecipes.Read(Project.Content);

    [Fact]
    public void Every_recipe_can_be_drawn_in_both_forms()
    {
        Parallel.ForEach(table.Characters.Concat(table.Sisters).Concat(table.Guides), who =>
        {
            Assert.NotEmpty(FigureArtist.Draw(who).Parts);
            Assert.NotEmpty(FigureArtist.Draw(who.Evolve()).Parts);
        });
    }

    [Fact]
    public void Nobody_has_a_forearm_like_a_stump()
    {
        Assert.All(table.Characters.Concat(table.Sisters).Concat(table.Guides), who =>
        {
            var draft = new Draft(who, Stance.Of(who));
            Posture pose = Poses.Of(who.Pose);
            string? resting = who.Carries is { } thing ? Keepsakes.HoldOf(thing).Pose : pose.Other;
            Assert.All(new[] { pose.Free, resting, Weapons.HoldOf(who.Weapon).Pose }.OfType<string>(), word =>
            {
                var arm = Arm.Of(draft, -1, word);
                float upper = SKPoint.Distance(arm.Shoulder, arm.Elbow),
                    fore = SKPoint.Distance(arm.Elbow, arm.Wrist);
                Assert.True(fore > 0.45f * upper, $"{who.Name}'s arm '{word}' is {upper:0} long above the elbow, and {fore:0} below it.");
            });
        });
    }

    [Fact]
    public void Accessories_that_would_share_a_part_refuse_each_other()
    {
        Dictionary<string, HashSet<string>> parts = Accessories.Names.ToDictionary(word => word, word => Wear(word));

        foreach ((string one, HashSet<string> its) in parts)
            Assert.All(parts.Where(other => string.CompareOrdinal(one, other.Key) < 0 && its.Overlaps(other.Value)), other =>
                Assert.Contains(one, Assert.Throws<InvalidDataException>(() => Wear(one, other.Key)).Message)
            );
    }

    /// <summary>Returns the names of the parts and the chains of bones that these accessories add to a figure.</summary>
    static HashSet<string> Wear(params string[] words)
    {
        CharacterRecipe who = table.Characters[0] with { Accessories = words };
        var draft = new Draft(who, Stance.Of(who));
        Accessories.Draw(draft);
        return [.. draft.Figure.Parts.Select(part => part.Slot), .. draft.Figure.Flows.Keys];
    }

    [Theory]
    [InlineData("babydoll", "rolled", "pleated", "pleated")]
    [InlineData("gown", "fitted", "ball_gown", "fitted")]
    [InlineData("stage", "rolled", "tiered_frill", "rolled")]
    public void Pieces_of_a_dress_that_dont_go_together_are_named(string top, string sleeves, string skirt, string wrong)
    {
        CharacterRecipe who = table.Characters[0];
        who = who with { Dress = who.Dress with { Top = top, Sleeves = sleeves, Skirt = skirt } };

        string message = Assert.Throws<InvalidDataException>(() => FigureArtist.Draw(who)).Message;
        Assert.Contains($"'{top}'", message);
        Assert.Contains($"'{wrong}'", message);
    }

    [Fact]
    public void A_character_has_all_that_the_screens_ask_for()
    {
        using SkeletonData data = Read(FigureArtist.Skeleton(table.Characters[0]));

        Assert.All(["wait", "battle", "weapon_0", "weapon_1", "weapon_1_1", "acce1_1", "acce2_1"], name =>
            Assert.NotNull(data.FindAnimation(name))
        );
        Assert.All(Enumerable.Range(1, 9), face => Assert.NotNull(data.FindSkin($"face{face}")));
        Assert.All(["card_asset", "camera1", "camera2", "camera3", "boss_position"], name =>
            Assert.Contains(data.Root.Children, bone => bone.Name == name)
        );
    }

    [Fact]
    public void No_part_is_cut_off_at_its_sides()
    {
        SkeletonFiles files = new SkeletonPack("test", () => FigureArtist.Skeleton(table.Characters[0])).Files;
        using SKBitmap page = SKBitmap.Decode(files.Page);

        Assert.All(JsonNode.Parse(files.Atlas)!["regions"]!.AsObject(), region =>
        {
            (int x, int y) = ((int)region.Value!["x"]!, (int)region.Value["y"]!);
            int right = x + (int)region.Value["width"]! - 1;
            Assert.All(Enumerable.Range(y, (int)region.Value["height"]!), row =>
                Assert.True(
                    page.GetPixel(x, row).Alpha + page.GetPixel(right, row).Alpha < 50,
                    $"{region.Key} is cut off at row {row - y}."
                )
            );
        });
    }

    [Fact]
    public void Eyes_and_mouth_stay_on_a_face_that_turns()
    {
        foreach (CharacterRecipe who in table.Characters.Concat(table.Sisters).Concat(table.Guides))
        foreach (float look in (float[])[-1.4f, -0.7f, 0, 0.7f, 1.4f])
        {
            var head = HeadShape.Of(who);
            Stance stance = Stance.Of(who) with { Look = look };
            using SKPath face = head.Outline(stance);
            Assert.All([new SKPoint(-head.EyeX, head.EyeY), new(head.EyeX, head.EyeY), new(0, head.Mouth)], place =>
            {
                SKPoint at = stance.Face(place);
                Assert.True(face.Contains(at.X - 12, at.Y) && face.Contains(at.X + 12, at.Y), $"{who.Romaji} looks {look}: {place}");
            });
        }
    }

    [Fact]
    public void Laughing_eyes_stay_shut_when_the_others_blink()
    {
        byte[] skeleton = new SkeletonPack("test", () => FigureArtist.Skeleton(table.Characters[0])).Files.Skeleton;
        JsonNode laugh = JsonNode.Parse(skeleton)!["skins"]!["face2"]!["eye_r"]!;

        Assert.All(["eye_r", "eye_r_half", "eye_r_closed"], name => Assert.Equal("face2/eye_r", (string?)laugh[name]?["region"]));
    }

    [Fact]
    public void Effects_and_cards_have_all_that_the_screens_ask_for()
    {
        CharacterRecipe who = table.Characters[0];
        using SkeletonData effect = Read(Motes.Draw(who, front: true));
        using SkeletonData card = Read(Card.Draw(who));
        using SkeletonData circle = Read(Circle.Draw(who));

        Assert.All(["wait", "eff_0", "eff_1", "eff_2"], name => Assert.NotNull(effect.FindAnimation(name)));
        Assert.NotNull(card.FindAnimation("wait"));
        Assert.NotNull(circle.FindAnimation("wait"));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.25f, 1)]
    [InlineData(0.7f, 2)]
    public void A_swing_ends_as_it_begins(float phase, int times)
    {
        ValueKey[] keys = new Swing(10, phase, times).Turn(5);

        Assert.Equal(0, keys[0].Time);
        Assert.Equal(5, keys[^1].Time);
        Assert.Equal(keys[0].Value, keys[^1].Value, tolerance: 0.01f);
        Assert.Equal(10, keys.Max(key => key.Value), tolerance: 0.01f);
        Assert.Equal(-10, keys.Min(key => key.Value), tolerance: 0.01f);
    }

    [Fact]
    public void Packed_rectangles_never_overlap()
    {
        var random = new Random(1);
        var packer = new Packer(300, 300);
        var placed = new List<SKRectI>();
        while (true)
        {
            int width = random.Next(5, 60),
                height = random.Next(5, 60);
            if (packer.Place(width, height) is not { } at)
                break;
            SKRectI next = SKRectI.Create(at.X, at.Y, width, height);
            Assert.True(next.Right <= 300 && next.Bottom <= 300);
            Assert.DoesNotContain(placed, before => before.IntersectsWith(next));
            placed.Add(next);
        }
        Assert.True(placed.Sum(rect => rect.Width * rect.Height) > 300 * 300 / 2, "Most of the page should be in use.");
    }

    static SkeletonData Read(SkeletonSource source)
    {
        SkeletonFiles files = new SkeletonPack("test", () => source).Files;
        return SkeletonData.Read(files.Skeleton, SkeletonAtlas.Read(files.Atlas, _ => SKImage.FromEncodedData(files.Page)));
    }
}

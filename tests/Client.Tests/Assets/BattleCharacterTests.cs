/*
 * Builds a battle character from a small template with five skeleton parts, loads the data of one
 * character into it, and checks what its patterns, camera targets and colours do to the parts. The
 * constructor does the loading, and each test then calls SetSkeletonData, which decides the parts
 * that are shown and their animations. Shown and Playing turn the state of the parts into short
 * strings that can be compared.
 */
using SkiaSharp;

namespace VEM.Tests;

/// <summary>Tests of the characters of the battle, which are put together from several parts.</summary>
public sealed class BattleCharacterTests : ClientTestBase
{
    readonly CharacterSkeletonObject character;

    public BattleCharacterTests()
    {
        // One element for each possible part. The tests rely on their order when they pick a part
        // by index.
        string part = "<SkeletonGraphic id=\"skeletonUiParts\"/>";
        Templates.Read(
            "Test/Character",
            $"<CharacterSkeletonObject isGraphic=\"true\" at=\"100 50\">{string.Concat(Enumerable.Repeat(part, 5))}</CharacterSkeletonObject>"
        );
        character = Templates.Get("Test/Character")!.Instantiate<CharacterSkeletonObject>(Root);
        Host.Await(LoadCharacterSkeleton.LoadSkeletonData("1001001", character.SetSkeletonDataList));
    }

    public override void Dispose()
    {
        AssetManager.Instance.ReleaseAll();
        base.Dispose();
    }

    SkeletonGraphic[] Parts => [.. character.Object.GetAllInChildren<SkeletonGraphic>()];

    /// <summary>
    /// Cuts off the name that all parts share, so "ch_1001001_m1" becomes "_m1".
    /// </summary>
    string Shown => string.Join(' ', Parts.Where(part => part.Object.IsActive).Select(part => part.Data!.Name["ch_1001001".Length..]));

    /// <summary>
    /// Looks at tracks 0 to 3 in order. A track that plays nothing gives null, which OfType drops.
    /// </summary>
    string Playing(int part) =>
        string.Join(' ', Enumerable.Range(0, 4).Select(track => Parts[part].State?.Current(track)?.Animation.Name).OfType<string>());

    /// <summary>
    /// The possible parts are the card, the back effect, the body, the front effect and the second back effect, in this order.
    /// </summary>
    [Theory]
    [InlineData(1, "_m0", "wait", "")]
    [InlineData(2, "_m1", "wait weapon_0", "")]
    [InlineData(6, "_c _b _m1 _f", "wait weapon_1", "wait eff_1")]
    [InlineData(105, "_c _b _m1 _f", "wait weapon_1 acce1_1 acce2_1", "wait eff_0")]
    [InlineData(999, "", "", "")]
    public void The_pattern_chooses_parts_and_animations(int pattern, string parts, string body, string effect)
    {
        character.SetSkeletonData(pattern);
        // Part 2 is the body and part 1 the back effect. Pattern 999 must leave nothing visible
        // and nothing playing.
        Assert.Equal((parts, body, effect), (Shown, Playing(2), Playing(1)));
    }

    [Fact]
    public void Camera_targets_are_places_on_the_stage()
    {
        character.SetSkeletonData(2);
        SkeletonBone bone = Parts[2].Data!.FindBone("camera1")!;
        // A bone's position counts a hundredfold on the stage and is added to the character's own
        // place, which the template sets to (100, 50).
        Vector3 target = new Vector3(100, 50, 0) + new Vector3(bone.X, bone.Y, 0) * 100;
        Assert.Equal(0, Vector3.Distance(target, character.GetForcusCameraPostion(0)), 0.01f);
        // An index without a camera target gives zero instead of an exception, also when it is
        // negative.
        Assert.Equal((Vector3.Zero, Vector3.Zero), (character.GetForcusCameraPostion(3), character.GetForcusCameraPostion(-1)));
        Assert.NotEqual(Vector3.Zero, character.GetBossPositionBorn());
    }

    [Fact]
    public void Deselecting_and_pulsing_leave_no_trace()
    {
        character.SetSkeletonData(6);
        SKColorF before = Parts[2].Skeleton!.Color;
        character.SetSelectedColor(false);
        Assert.Equal(0.5f, Parts[0].Skeleton!.Color.Red);
        character.SetSelectedColor(true);
        Assert.Equal(before, Parts[2].Skeleton!.Color);

        character.SetChageMaterial(SKColors.Red, SKColors.White);
        Host.Run(0.5);
        Assert.NotEqual(SKColors.White, Parts[3].Tint);
        character.SetDefaultMaterial();
        // Runs on after the reset, so that a pulse that was still going would show as a tint.
        Host.Run(0.1);
        Assert.All(Parts, part => Assert.Equal(SKColors.White, part.Tint));
    }
}
